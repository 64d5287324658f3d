namespace Tessary.Client.Game.City.BuildMenu;

public interface IBuildingSlotConfigurationFactory
{
    BuildingSlotConfiguration CreateConfigurationFor(ICityEntityConfig config);

    /// <summary>Loads the card's picture now rather than when it is shown.</summary>
    void PreloadImage(BuildingSlotConfiguration card, ICityEntityConfig config);

    List<BuildingSlotConfiguration> CreateExpansionSlotConfigurations(GridPosition position);
}
