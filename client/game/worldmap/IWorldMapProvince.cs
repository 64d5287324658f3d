/*
 * Describes what provinces have in common. Clicks also report unscouted ones, so check IsScouted.
 */
namespace Tessary.Client.Game.WorldMap;

public interface IWorldMapProvince
{
    ProvinceGroup Group { get; }
    bool IsScouted { get; }
}
