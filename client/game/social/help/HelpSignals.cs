namespace Tessary.Client.Game.Social.Help;

/// <summary>The player has begun or stopped looking at another player's buildings.</summary>
public sealed class NHModelChangedSignal : Signal<NHModelChangedSignal>;

public sealed class OtherPlayerNHModelChangedSignal : Signal<OtherPlayerNHModelChangedSignal, IOtherPlayerNHModel>;

/// <summary>The id of the player who was helped.</summary>
public sealed class NHWasGivenSignal : Signal<NHWasGivenSignal, int>;

/// <summary>The id of the player whose buildings are about to be shown.</summary>
public sealed class NHDialogOpeningSignal : Signal<NHDialogOpeningSignal, int>;
