namespace Tessary.Client.Game.Social.Help;

/// <summary>The data about neighbourly help (NH) has changed.</summary>
public sealed class NHModelChangedSignal : Signal<NHModelChangedSignal>;

public sealed class OtherPlayerNHModelChangedSignal : Signal<OtherPlayerNHModelChangedSignal, IOtherPlayerNHModel>;

/// <summary>The player has helped another player. The parameter is the other player's id.</summary>
public sealed class NHWasGivenSignal : Signal<NHWasGivenSignal, int>;

/// <summary>The window for helping another player is about to open. The parameter is the other player's id.</summary>
public sealed class NHDialogOpeningSignal : Signal<NHDialogOpeningSignal, int>;
