namespace Tessary.Client.Game.Social.Help;

/// <summary>The id of the player whose buildings are about to be shown.</summary>
public sealed class NHDialogOpeningSignal : Signal<NHDialogOpeningSignal, int>;
