/*
 * Finds the set data that belongs to a building's config, or null.
 */
namespace Tessary.Client.Game.Trade.Sets;

[Unbuilt]
public interface ISetBuildingsDataProvider
{
    bool IsSetBuilding(ICityEntityConfig config);

    ISetBuilding? GetSetBuilding(ICityEntityConfig config);
    IBuildingSet? GetBuildingSet(ICityEntityConfig config);
}
