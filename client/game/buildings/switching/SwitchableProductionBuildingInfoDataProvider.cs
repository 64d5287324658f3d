using Tessary.Client.Game.Buildings.Infos;

namespace Tessary.Client.Game.Buildings.Switching;

/// <summary>Provides the rows of a product's tooltip, for buildings that can switch between products.</summary>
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
