namespace Tessary.Client.Game.Research;

/// <summary>Opens the tech tree at one technology.</summary>
public sealed class TechTreeGameStateCallback(string technologyId, TechTreeTechnologyFocusRequestedSignal.Trigger focusRequested)
    : IGameStateCallback
{
    public void GameStateLoaded() => focusRequested.Fire(new TechnologyFocusChange(technologyId, OpenResearchWindow: true));

    public void LoadingAborted()
    {
    }
}
