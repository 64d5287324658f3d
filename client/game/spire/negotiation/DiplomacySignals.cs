namespace Tessary.Client.Game.Spire.Negotiation;

public sealed class DiplomacyDataChangedSignal : Signal<DiplomacyDataChangedSignal>;

public sealed class DiplomacyWonSignal : Signal<DiplomacyWonSignal>;

/// <summary>The player has chosen what to offer to a spirit.</summary>
public sealed class SelectedDiplomacyOptionSignal : Signal<SelectedDiplomacyOptionSignal>;

public sealed class ActiveFrameChangedSignal : Signal<ActiveFrameChangedSignal>;

/// <summary>
/// Tells the negotiation's window that the player has chosen to leave in a popup, such as the offer of another turn.
/// </summary>
public sealed class DiplomacyWindowClosedSignal : Signal<DiplomacyWindowClosedSignal>;
