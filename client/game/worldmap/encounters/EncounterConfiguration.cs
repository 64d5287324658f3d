/*
 * Wires the encounter feature into the client: its signals, its model and the two classes through
 * which other code reaches that model. Static rows for normal provinces go from the controller to
 * the manipulator, which wraps them and stores them in the model. The getter interface is bound
 * for the data provider and the setter interface for the manipulator, so other classes read and
 * write through those two.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Content.StaticData;

namespace Tessary.Client.Game.WorldMap.Encounters;

public sealed class ProvinceEncountersConfigController(IEncountersModelManipulator encounters)
    : StaticDataController<EncounterConfigVO>(StaticDataConfiguration.PROVINCE_NORMAL_ENCOUNTERS)
{
    protected override void SetConfigModelInternal(List<EncounterConfigVO> rows) => encounters.AddEncountersConfigs(rows);
}

public sealed class EncounterConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals()
    {
        Signal<ProvinceEncounterUpdatedSignal>().FiredBy<EncountersModelManipulator>();
        Signal<SpireEncounterUpdatedSignal>().FiredBy<EncountersModelManipulator>();
        Signal<HealingCostsUpdatedSignal>();
        Signal<EncounterWaitingForResponseChangedSignal>();
    }

    protected override void BindModels()
    {
        Model<EncountersModel>()
            .As<IEncountersModelGetter>(onlyFor: typeof(EncountersModelDataProvider))
            .As<IEncountersModelSetters>(onlyFor: typeof(EncountersModelManipulator))
            .FilledBy<ProvinceEncountersConfigController>();
        Model<EncountersModelDataProvider>().As<IEncountersModelDataProvider>();
        Model<EncountersModelManipulator>().As<IEncountersModelManipulator>();
    }
}
