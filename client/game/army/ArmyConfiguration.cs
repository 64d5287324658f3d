/*
 * Registers the army's signals, commands, models and controller, and holds two small parts of the
 * data path. UnitConfigController turns static data rows into unit configs, and UnitsTrainingModel
 * keeps the barracks training size that ArmyStartupParser writes at login. Other classes work with
 * the models through the interfaces bound here, with reading and writing kept apart.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Content.StaticData;
using Tessary.Client.Game.Research;

namespace Tessary.Client.Game.Army;

public sealed class UnitConfigController(IUnitConfigModelSetters model)
    : StaticDataController<BattleUnitTypeVO>(StaticDataConfiguration.UNIT_CONFIGS)
{
    /// <summary>
    /// Each row becomes one UnitConfig, added in the order of the rows.
    /// </summary>
    protected override void SetConfigModelInternal(List<BattleUnitTypeVO> rows) =>
        rows.ForEach(row => model.AddUnitConfig(new UnitConfig(row)));
}

public interface IUnitsTrainingModelGetters
{
    int BarracksTrainingSize { get; }
}

public interface IUnitsTrainingModelSetters
{
    void SetBarracksTrainingSize(int size);
}

public sealed class UnitsTrainingModel : InvalidatableModel, IUnitsTrainingModelSetters, IUnitsTrainingModelGetters
{
    public int BarracksTrainingSize { get; private set; }

    public void SetBarracksTrainingSize(int size) => BarracksTrainingSize = size;

    /// <summary>
    /// The size stays 0 from here until ArmyStartupParser sets it again.
    /// </summary>
    public override void Invalidate() => BarracksTrainingSize = 0;
}

public sealed class ArmyConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals()
    {
        Signal<ArmySquadAddedSignal>().FiredBy<ArmyModel>();
        Signal<ArmySquadSubtractSignal>().FiredBy<ArmyModel>();
    }

    protected override void BindCommands()
    {
        // The parameters of the chosen method must match the command's type arguments in number
        // and order: unit, cell, callback.
        Command<BuyMissingUnitsCommand>().To((ArmyDeployController c) => c.BuyMissingUnits);
        Command<SpireBuyMissingUnitsCommand>().To((ArmyDeployController c) => c.BuyMissingUnitsSpire);
    }

    protected override void BindModels()
    {
        Model<UnitSpriteResolver>().As<IUnitSpriteResolver>();
        Model<UnitConfigModel>().As<IUnitConfigDataProvider>().As<IUnitConfigModelSetters>().FilledBy<UnitConfigController>();
        // The setters are bound for the listed types. A new class that has to change the army must
        // be added here, while readers use IArmyModelGetters.
        Model<ArmyModel>().As<IArmyModelGetters>().As<IArmyModelSetters>(
            typeof(ArmyStartupParser), typeof(ArmyDeployController), typeof(UnlockItemsController));
        Model<ArmyModelDataProvider>().As<IArmyModelDataProvider>();
        Model<SquadSizeDataProvider>().As<ISquadSizeDataProvider>();
        Model<UnitsTrainingModel>()
            .As<IUnitsTrainingModelGetters>().As<IUnitsTrainingModelSetters>(onlyFor: typeof(ArmyStartupParser));
        Model<UnitsTrainingModelDataProvider>().As<IUnitsTrainingModelDataProvider>();
        Model<ArmoryBonusDataProvider>().As<IArmoryBonusDataProvider>();
    }

    protected override void BindControllers() => Controller<ArmyDeployController>();
}
