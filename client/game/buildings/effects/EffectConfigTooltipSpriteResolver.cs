using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Effects;

public interface IEffectConfigTooltipSpriteResolver
{
    /// <summary>The icon of the resource of that name, or else the effect's own.</summary>
    Sprite? GetIcon(string? iconId);

    /// <summary>Only the effect's own icon; null, silently, if no manifest lists one.</summary>
    Sprite? GetIconIfAvailable(string? iconId);
}

public sealed class EffectConfigTooltipSpriteResolver(IAllAssetsProvider assets, IResourceSpriteResolver resources)
    : IEffectConfigTooltipSpriteResolver
{
    private const string BundleName = "effect_config_icons";

    public Sprite? GetIcon(string? iconId) => string.IsNullOrEmpty(iconId)
        ? null
        : ResourceType.GetExistingResourceType(iconId) is { } type
            ? resources.GetSpriteForResource(type)
            : assets.GetUISprite(iconId, BundleName);

    public Sprite? GetIconIfAvailable(string? iconId) =>
        string.IsNullOrEmpty(iconId) ? null : assets.GetSpriteIfAvailable(iconId, BundleName);
}
