namespace Tessary.Client.Game.Events.SeasonPass;

/// <summary>The shop has sold the season's pass, which the server is about to confirm.</summary>
public sealed class HasBoughtSeasonPassSignal : Signal<HasBoughtSeasonPassSignal>;
