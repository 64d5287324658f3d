/*
 * Registers one tournament province model under a reading and a writing interface, the latter only
 * for ProvinceVisitController, and names the view that fires EnterTournamentProvinceSignal.
 */
using Tessary.Client.Game.WorldMap.Map;

namespace Tessary.Client.Game.WorldMap.Encounters;

public sealed class ProvinceScreenConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals() => Signal<EnterTournamentProvinceSignal>().FiredBy<WorldMapInfoTournamentView>();

    protected override void BindModels() => Model<TournamentProvinceModel>()
        .As<ITournamentProvinceModelDataProvider>().As<ITournamentProvinceModelSetters>(onlyFor: typeof(ProvinceVisitController));
}
