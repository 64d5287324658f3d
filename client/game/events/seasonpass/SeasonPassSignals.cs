namespace Tessary.Client.Game.Events.SeasonPass;

/// <summary>The player has bought the season pass in the shop. The server is about to confirm the purchase.</summary>
public sealed class HasBoughtSeasonPassSignal : Signal<HasBoughtSeasonPassSignal>;
