using Tessary.Client.Game.Buildings.Infos;

namespace Tessary.Client.Game.Buildings.Switching;

/// <summary>Tells the rows of the product that is being looked at.</summary>
public interface ISwitchableProductionBuildingInfoDataProvider : IBuildingInfosDataProvider;

public sealed class SwitchableProductionBuildingInfoDataProvider(Container container)
    : BuildingInfosDataProvider(container), ISwitchableProductionBuildingInfoDataProvider
{
    protected override AbstractBuildingInfoConfiguration[] CreateConfigurations(Container container) =>
    [
        container.Create<SwitchableProductionBuildingInfoConfiguration>(),
        container.Create<SwitchableProductionTraderBuildingInfoConfiguration>(),
    ];
}
