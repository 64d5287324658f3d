namespace Tessary.Client.Core.Content.Sprites;

public interface IEffectConfigTooltipSpriteResolver
{
    /// <summary>The icon of the resource of that name, or else the effect's own.</summary>
    Sprite? GetIcon(string? iconId);

    /// <summary>Only the effect's own icon; null, silently, if no manifest lists one.</summary>
    Sprite? GetIconIfAvailable(string? iconId);
}
