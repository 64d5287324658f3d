namespace Tessary.Client.Game.WorldMap;

public enum ProvinceSide
{
    SOUTHWEST,
    SOUTH,
    SOUTHEAST,
}
