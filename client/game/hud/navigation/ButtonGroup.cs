namespace Tessary.Client.Game.Hud.Navigation;

/// <summary>Groups of buttons in the lower left corner. A <see cref="NavigationButton"/> can belong to several groups.</summary>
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
