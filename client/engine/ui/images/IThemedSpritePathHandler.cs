namespace Tessary.Client.Engine.Ui.Images;

/// <summary>Tells where to find a sprite that depends on a theme.</summary>
public interface IThemedSpritePathHandler
{
    Node Node { get; }

    string DebugInfo { get; set; }

    /// <summary>Identifies the theme's set of sprites.</summary>
    Type GetThemeType();

    string GetPackedSubFolder();

    string GetSpriteName();
}
