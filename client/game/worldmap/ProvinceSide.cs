/*
 * Names a cell's six sides. Their order must match AxialCoordinate's NeighbourOffsets, which is
 * indexed by value: NORTHEAST is 2 and gives (1, -1).
 */
namespace Tessary.Client.Game.WorldMap;

public enum ProvinceSide
{
    NORTHWEST,
    NORTH,
    NORTHEAST,
    SOUTHWEST,
    SOUTH,
    SOUTHEAST,
}
