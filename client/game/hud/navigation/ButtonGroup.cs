namespace Tessary.Client.Game.Hud.Navigation;

/// <summary>What the row in the lower left corner is for at the moment. Its buttons know in which groups they belong.</summary>
[Flags]
public enum ButtonGroup
{
    Unknown = 0,
    Hidden = 1,
    City = 2,
    TechTree = 4,
    WorldMap = 8,
    FellowshipAdventure = 16,
    ExitMode = 32,
    Visiting = 64,
    Spire = 128,
    FlatView = 256,
}
