import { request } from '../../../api/request';
import { appConfig } from '../../../config/appConfig';
import { readOutside } from './outside';

const { videoService, videoKey, playlists } = appConfig.training;

export type VideoLanguage = keyof typeof playlists;
/** An entry of a playlist. A private video has no pictures. */
export type PlaylistItem = {
  id?: string;
  snippet?: {
    title?: string;
    thumbnails?: { default?: { url?: string } };
    resourceId?: { videoId?: string };
  };
};

/** The how-to videos in a language, 50 at most. They load while another page may be in front: a failure is told in theirs. */
export const getVideos = (language: VideoLanguage) =>
  request({
    isBackground: true,
    call: async (): Promise<{ items?: PlaylistItem[] }> => {
      const query = `part=snippet,id&maxResults=50&playlistId=${encodeURIComponent(playlists[language])}&key=${encodeURIComponent(videoKey)}`;
      return JSON.parse(await readOutside(`${videoService}/youtube/v3/playlistItems?${query}`));
    },
    refusal: ({ items }) => !Array.isArray(items),
  });
