namespace Tessary.Client.Game.Spire.Negotiation;

public sealed class DiplomacyDataChangedSignal : Signal<DiplomacyDataChangedSignal>;

public sealed class DiplomacyWonSignal : Signal<DiplomacyWonSignal>;

/// <summary>The player has chosen what to offer to a spirit.</summary>
public sealed class SelectedDiplomacyOptionSignal : Signal<SelectedDiplomacyOptionSignal>;

public sealed class ActiveFrameChangedSignal : Signal<ActiveFrameChangedSignal>;

/// <summary>The player has left the negotiation from one of its popups.</summary>
public sealed class DiplomacyWindowClosedSignal : Signal<DiplomacyWindowClosedSignal>;
