namespace Tessary.Client.Game.WorldMap;

public interface IGoodProvince;
