namespace Tessary.Client.Game.Buildings.Wonders;

/// <summary>Fired when a wonder's phase changes, with the base name of the wonder.</summary>
public sealed class PhaseUpdatedSignal : Signal<PhaseUpdatedSignal, string>;

/// <summary>Fired when the server has refused a request, so that windows request the phases of their wonder again.</summary>
public sealed class RequestPhasesSignal : Signal<RequestPhasesSignal>;

public sealed class ContributionsUpdatedSignal : Signal<ContributionsUpdatedSignal, IReadOnlyList<IAwContribution>>;
