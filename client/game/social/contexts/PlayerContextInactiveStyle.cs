namespace Tessary.Client.Game.Social.Contexts;

/// <summary>What becomes of buttons that don't apply.</summary>
public enum PlayerContextInactiveStyle
{
    Desaturate,
    Hidden,
}
