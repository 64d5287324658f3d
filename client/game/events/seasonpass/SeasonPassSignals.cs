namespace Tessary.Client.Game.Events.SeasonPass;

/// <summary>The player has bought the season pass in the shop, and the server has delivered the pass.</summary>
public sealed class HasBoughtSeasonPassSignal : Signal<HasBoughtSeasonPassSignal>;
