namespace Tessary.Client.Game.Buildings.Wonders;

/// <summary>The phase of the wonder with this base name changed: the player's own, or that of the player being helped.</summary>
public sealed class PhaseUpdatedSignal : Signal<PhaseUpdatedSignal, string>;

/// <summary>The server refused something, so what is shown of any phase may be wrong.</summary>
public sealed class RequestPhasesSignal : Signal<RequestPhasesSignal>;

public sealed class ContributionsUpdatedSignal : Signal<ContributionsUpdatedSignal, IReadOnlyList<IAwContribution>>;
