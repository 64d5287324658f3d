namespace Tessary.Client.Game.Buildings.Infos;

/// <summary>Every list is new, and holds the rows that choose not to be shown too.</summary>
public interface IBuildingInfosDataProvider
{
    List<IBuildingInfoRow> GetBuildingInfosForEntity(ICityEntity entity, bool shouldShowUpgradeInfo);

    /// <summary>For a building that does not stand in the city.</summary>
    List<IBuildingInfoRow> GetBuildingInfosForEntityConfig(ICityEntityConfig config, bool shouldShowUpgradeInfo);
}
