namespace Tessary.Client.Game.Fellowships.Neighbours;

/// <summary>The id of the player whose buildings are about to be shown.</summary>
public sealed class NHDialogOpeningSignal : Signal<NHDialogOpeningSignal, int>;
