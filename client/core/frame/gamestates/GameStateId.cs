namespace Tessary.Client.Core.Frame.GameStates;

/// <summary>The client is always in exactly one of these.</summary>
public enum GameStateId
{
    /// <summary>No state: before the first one is reached.</summary>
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
