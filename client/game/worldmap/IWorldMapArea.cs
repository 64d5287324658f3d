/*
 * Represents one area of the map, as listed by the signal for updated areas.
 */
namespace Tessary.Client.Game.WorldMap;

public interface IWorldMapArea;
