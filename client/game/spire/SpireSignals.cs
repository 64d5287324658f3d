namespace Tessary.Client.Game.Spire;

public sealed class SpireDataUpdatedSignal : Signal<SpireDataUpdatedSignal>;

public sealed class SpireBattleResumedSignal : Signal<SpireBattleResumedSignal>;
