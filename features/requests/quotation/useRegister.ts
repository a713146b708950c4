import { useEffect, useEffectEvent, useState } from 'react';

import { useAppDispatch } from '../../../store';
import { getVehiclePrefill, getVhnnData } from '../actions/vehicles';
import { fromRegister, fromVehicles } from './lookUps';
import { PRIVATE_CAR } from '../tables';
import type { Quotation } from './quotation';

const PAUSE = 300;
const SHORTEST_NUMBER = 9;

/**
 * Looks a private car up by its number once the partner has typed it. What is found counts only as long as number and
 * product stand: another car's details must not go out under this number.
 */
export function useRegister(
  { productType, vehicleNum }: Quotation,
  onFound: (found: Partial<Quotation>) => void,
) {
  const dispatch = useAppDispatch();
  const [isLooking, setLooking] = useState(false);
  const fill = useEffectEvent(onFound);
  useEffect(() => {
    if (productType !== PRIVATE_CAR || vehicleNum.length < SHORTEST_NUMBER) return;
    let isWanted = true;
    const lookUp = async () => {
      setLooking(true);
      const car = await dispatch(getVhnnData(vehicleNum));
      if (!isWanted) return;
      setLooking(false);
      // An empty record: the register doesn't know the car.
      if (!car || !Object.keys(car).length) return;
      fill(fromRegister(car));
      const found = car.zv_mmv_id && (await dispatch(getVehiclePrefill(car.zv_mmv_id)));
      if (isWanted && found) fill({ modelName: fromVehicles(found) });
    };
    const timer = setTimeout(() => void lookUp(), PAUSE);
    return () => {
      isWanted = false;
      clearTimeout(timer);
      setLooking(false);
    };
  }, [productType, vehicleNum, dispatch]);
  return isLooking;
}
