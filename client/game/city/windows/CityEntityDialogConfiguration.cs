/*
 * Registers the commands, data providers and controller that the building windows have in common.
 * The switchable production is layered: its command reaches `SwitchableProductionViewController`,
 * which shares `SwitchableProductionViewModel` with the data provider, and the rows see only that
 * provider.
 */
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Game.City.Windows.Infos;
using Tessary.Client.Game.City.Windows.Switching;
using Tessary.Client.Game.City.Windows.Upgrading;

namespace Tessary.Client.Game.City.Windows;

/// <summary>What the windows of buildings share.</summary>
[Place(27, 2)]
public sealed class CityEntityDialogConfiguration : QuorConfigurationMapping
{
    protected override void BindCommands() =>
        Command<SwitchableProductionSetProductionIndexCommand>().To((SwitchableProductionViewController c) => c.SetProductionIndex);

    protected override void BindModels()
    {
        Model<BuildingInfosDataProvider>().As<IBuildingInfosDataProvider>();
        Model<SwitchableProductionBuildingInfoDataProvider>().As<ISwitchableProductionBuildingInfoDataProvider>();
        // Limited to the listed rows, so another row that needs this provider must be added here.
        Model<SwitchableProductionViewDataProvider>().As<ISwitchableProductionViewDataProvider>(
            typeof(SwitchableIndexedProductionRow), typeof(SwitchableBoostedProductionRow), typeof(SwitchableCollectionBonusInfoRow));
        // Rows are left out on purpose of this list, and go through the data provider instead.
        Model<SwitchableProductionViewModel>().As<ISwitchableProductionViewModel>(
            typeof(SwitchableProductionViewDataProvider), typeof(SwitchableProductionViewController));
        Model<UpgradeButtonBehaviourProvider>().As<IUpgradeButtonBehaviourProvider>();
        // Falls back to a new mapping if the settings hold none, so `CenterHudController` still
        // gets an object.
        Container.Bind<CityEntityTypeToDialogMapping>().ToMethod(container =>
            container.Resolve<ISettings>().Load<CityEntityTypeToDialogMapping>(nameof(CityEntityTypeToDialogMapping)) ?? new());
    }

    protected override void BindControllers() => Controller<CenterHudController>();
}
