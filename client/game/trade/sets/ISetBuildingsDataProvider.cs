namespace Tessary.Client.Game.Trade.Sets;

public interface ISetBuildingsDataProvider
{
    bool IsSetBuilding(ICityEntityConfig config);

    ISetBuilding? GetSetBuilding(ICityEntityConfig config);
    IBuildingSet? GetBuildingSet(ICityEntityConfig config);
}
