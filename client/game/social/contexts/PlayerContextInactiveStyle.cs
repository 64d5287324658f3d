namespace Tessary.Client.Game.Social.Contexts;

/// <summary>How a player's menu shows buttons that can't be used: greyed out, or not at all.</summary>
public enum PlayerContextInactiveStyle
{
    Desaturate,
    Hidden,
}
