namespace Tessary.Client.Game.Research;

/// <summary>When the tech tree has loaded, scrolls to a technology and opens its window.</summary>
public sealed class TechTreeGameStateCallback(string technologyId, TechTreeTechnologyFocusRequestedSignal.Trigger focusRequested)
    : IGameStateCallback
{
    public void GameStateLoaded() => focusRequested.Fire(new TechnologyFocusChange(technologyId, OpenResearchWindow: true));

    public void LoadingAborted()
    {
    }
}
