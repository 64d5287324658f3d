namespace Tessary.Client.Game.Social.Contexts;

/// <summary>Whether a menu greys out unusable buttons or hides them.</summary>
public enum PlayerContextInactiveStyle
{
    Desaturate,
    Hidden,
}
