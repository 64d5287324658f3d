/*
 * Separates goods provinces from tournament provinces, as reported by IWorldMapProvince.Group.
 */
namespace Tessary.Client.Game.WorldMap;

public enum ProvinceGroup
{
    GOODS,
    TOURNAMENTS,
}
