using Tessary.Client.Core.Frame.Startup;
using Tessary.Client.Game.Research;

namespace Tessary.Client.Game.Army;

[Place(48, 4)]
public sealed class ArmyConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals()
    {
        Signal<ArmySquadAddedSignal>().FiredBy<ArmyModel>();
        Signal<ArmySquadSubtractSignal>().FiredBy<ArmyModel>();
    }

    protected override void BindCommands()
    {
        Command<BuyMissingUnitsCommand>().To((ArmyDeployController c) => c.BuyMissingUnits);
        Command<SpireBuyMissingUnitsCommand>().To((ArmyDeployController c) => c.BuyMissingUnitsSpire);
    }

    protected override void BindModels()
    {
        Model<UnitConfigModel>().As<IUnitConfigDataProvider>().As<IUnitConfigModelSetters>().FilledBy<UnitConfigController>();
        Model<ArmyModel>().As<IArmyModelGetters>().As<IArmyModelSetters>(
            typeof(ArmyStartupParser), typeof(ArmyDeployController), typeof(UnlockItemsController));
        Model<ArmyModelDataProvider>().As<IArmyModelDataProvider>();
        Model<SquadSizeDataProvider>().As<ISquadSizeDataProvider>();
        Model<UnitsTrainingModel>()
            .As<IUnitsTrainingModelGetters>().As<IUnitsTrainingModelSetters>(onlyFor: typeof(CoreModelsStartupParser));
        Model<UnitsTrainingModelDataProvider>().As<IUnitsTrainingModelDataProvider>();
        Model<ArmoryBonusDataProvider>().As<IArmoryBonusDataProvider>();
    }

    protected override void BindControllers() => Controller<ArmyDeployController>();
}
