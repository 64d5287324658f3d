namespace Tessary.Client.Game.City.BuildMenu;

/// <summary>The cards of the build menu.</summary>
public interface IBuildingSlotConfigDataProvider
{
    List<BuildingSlotConfiguration> GetSlotConfigsForCategory(CityEntityCategory category);

    /// <summary>The cards of the category that this building is in; none for an unknown building.</summary>
    List<BuildingSlotConfiguration> GetSlotConfigForCategoryFromBaseName(string? configBaseEntityName);
}
