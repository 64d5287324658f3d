namespace Tessary.Client.Game.WorldMap.Encounters;

/// <summary>Fired when the encounters of a province change. The argument is the province's cell.</summary>
public sealed class ProvinceEncounterUpdatedSignal : Signal<ProvinceEncounterUpdatedSignal, OffsetCoordinate>;

public sealed class SpireEncounterUpdatedSignal : Signal<SpireEncounterUpdatedSignal>;

public sealed class HealingCostsUpdatedSignal : Signal<HealingCostsUpdatedSignal>;

public sealed class EncounterWaitingForResponseChangedSignal : Signal<EncounterWaitingForResponseChangedSignal>;
