namespace Tessary.Client.Game.WorldMap.Provinces;

/// <summary>The kinds of province on the world map.</summary>
public enum ProvinceGroup
{
    SCOUTABLE,
    TOURNAMENTS,
    GOLD_MINES,
    CITIES,
    GOODS,
}
