namespace Tessary.Client.Game.Research;

/// <summary>Which technology the tech tree should scroll to, and whether to open its window.</summary>
public sealed record TechnologyFocusChange(string TechnologyId, bool OpenResearchWindow);

public sealed class TechTreeTechnologyFocusRequestedSignal
    : Signal<TechTreeTechnologyFocusRequestedSignal, TechnologyFocusChange>;
