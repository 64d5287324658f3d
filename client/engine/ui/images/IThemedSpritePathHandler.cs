namespace Tessary.Client.Engine.Ui.Images;

/// <summary>Tells where to find a sprite that depends on a theme.</summary>
public interface IThemedSpritePathHandler
{
    Node Node { get; }

    string DebugInfo { get; set; }

    /// <summary>Returns the enum that lists the theme's sprites.</summary>
    Type GetThemeType();

    string GetPackedSubFolder();

    string GetSpriteName();
}
