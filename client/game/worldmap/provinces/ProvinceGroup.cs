namespace Tessary.Client.Game.WorldMap.Provinces;

/// <summary>What is drawn for a province.</summary>
public enum ProvinceGroup
{
    SCOUTABLE,
    TOURNAMENTS,
    GOLD_MINES,
    CITIES,
    GOODS,
}
