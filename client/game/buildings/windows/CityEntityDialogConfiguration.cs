/*
 * Connects callers to the building window services without naming concrete classes. Executing the
 * command runs a method on the view controller, while data providers and the view model are
 * reached through their interfaces.
 */
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Game.Buildings.Infos;
using Tessary.Client.Game.Buildings.Switching;
using Tessary.Client.Game.Buildings.Upgrading;

namespace Tessary.Client.Game.Buildings.Windows;

/// <summary>Registers the services that the windows of all buildings use.</summary>
public sealed class CityEntityDialogConfiguration : QuorConfigurationMapping
{
    protected override void BindCommands() =>
        Command<SwitchableProductionSetProductionIndexCommand>()
            .To((SwitchableProductionViewController c) => c.SetProductionIndex);

    protected override void BindModels()
    {
        Model<BuildingInfosDataProvider>().As<IBuildingInfosDataProvider>();
        Model<SwitchableProductionBuildingInfoDataProvider>().As<ISwitchableProductionBuildingInfoDataProvider>();
        Model<SwitchableProductionViewDataProvider>().As<ISwitchableProductionViewDataProvider>(
            typeof(SwitchableIndexedProductionRow), typeof(SwitchableBoostedProductionRow),
            typeof(SwitchableCollectionBonusInfoRow));
        Model<SwitchableProductionViewModel>().As<ISwitchableProductionViewModel>(
            typeof(SwitchableProductionViewDataProvider), typeof(SwitchableProductionViewController));
        Model<UpgradeButtonBehaviourProvider>().As<IUpgradeButtonBehaviourProvider>();
        // The class name doubles as the settings key, so renaming the class also changes which
        // entry is loaded. If Load returns null, an empty mapping takes its place: lookups by type
        // then find nothing, and a building gets a window only if PlainWindows finds one for its
        // base name.
        Container.Bind<CityEntityTypeToDialogMapping>().ToMethod(container =>
            container.Resolve<ISettings>().Load<CityEntityTypeToDialogMapping>(nameof(CityEntityTypeToDialogMapping)) ?? new());
    }

    protected override void BindControllers() => Controller<CenterHudController>();
}
