namespace Tessary.Client.Game.Buildings.Sets;

public interface ISetBuildingsDataProvider
{
    IBuildingSet? GetBuildingSet(ICityEntityConfig config);

    bool IsSetBuilding(ICityEntityConfig config);

    ISetBuilding? GetSetBuilding(ICityEntityConfig config);
}
