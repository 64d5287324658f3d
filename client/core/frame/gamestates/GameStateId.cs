namespace Tessary.Client.Core.Frame.GameStates;

/// <summary>The main modes of the client. Exactly one of them is the current one.</summary>
public enum GameStateId
{
    /// <summary>The value before the first state has been reached.</summary>
    Unknown,
    Startup,
    Download,
    AdminLogin,
    AutomaticLogin,
    Login,
    RaceSelection,
    City,
    FellowshipAdventure,
    WorldMap,
    TechTree,
    Visiting,
    Spire,
}
