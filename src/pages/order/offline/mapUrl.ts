interface Place {
  name: string;
  latitude: number | string;
  longitude: number | string;
}

/** Opens the map app where the phone has it, else the map on the web. */
export const mapUrl = ({ name, latitude, longitude }: Place) =>
  `https://uri.amap.com/marker?position=${Number(longitude)},${Number(latitude)}&name=${encodeURIComponent(name)}&callnative=1`;
