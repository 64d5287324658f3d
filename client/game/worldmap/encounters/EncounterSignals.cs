namespace Tessary.Client.Game.WorldMap.Encounters;

/// <summary>The encounters of the province at that cell have changed.</summary>
public sealed class ProvinceEncounterUpdatedSignal : Signal<ProvinceEncounterUpdatedSignal, OffsetCoordinate>;

public sealed class SpireEncounterUpdatedSignal : Signal<SpireEncounterUpdatedSignal>;

public sealed class HealingCostsUpdatedSignal : Signal<HealingCostsUpdatedSignal>;

public sealed class EncounterWaitingForResponseChangedSignal : Signal<EncounterWaitingForResponseChangedSignal>;
