namespace Tessary.Client.Game.Spire.Negotiation;

public sealed class DiplomacyDataChangedSignal : Signal<DiplomacyDataChangedSignal>;

public sealed class DiplomacyWonSignal : Signal<DiplomacyWonSignal>;

/// <summary>The player has chosen what to offer to a spirit.</summary>
public sealed class SelectedDiplomacyOptionSignal : Signal<SelectedDiplomacyOptionSignal>;

public sealed class ActiveFrameChangedSignal : Signal<ActiveFrameChangedSignal>;

/// <summary>Fired when the player clicks a popup's button for leaving the negotiation.</summary>
public sealed class DiplomacyWindowClosedSignal : Signal<DiplomacyWindowClosedSignal>;
