namespace Tessary.Client.Game.Resources.Relics;

public sealed class RelicsModelUpdatedSignal : Signal<RelicsModelUpdatedSignal>;

/// <summary>The server has sent which relic boosts which good.</summary>
public sealed class RelicBoostsModelUpdatedSignal : Signal<RelicBoostsModelUpdatedSignal>;
