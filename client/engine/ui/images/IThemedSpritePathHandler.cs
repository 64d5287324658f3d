namespace Tessary.Client.Engine.Ui.Images;

/// <summary>Says where a themed sprite lives.</summary>
public interface IThemedSpritePathHandler
{
    Node Node { get; }

    string DebugInfo { get; set; }

    /// <summary>Identifies the theme's set of sprites.</summary>
    Type GetThemeType();

    string GetPackedSubFolder();

    string GetSpriteName();
}
