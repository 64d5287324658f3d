/*
 * Finds the icons for effect tooltips. An id that names an existing resource gets that resource's
 * icon; any other id is looked up in the bundle of effect icons.
 */
using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Core.Content.Sprites.Resolvers;

public sealed class EffectConfigTooltipSpriteResolver(IAllAssetsProvider assets, IResourceSpriteResolver resources)
    : IEffectConfigTooltipSpriteResolver
{
    private const string BundleName = "effect_config_icons";

    public Sprite? GetIcon(string? iconId) => string.IsNullOrEmpty(iconId)
        ? null
        : ResourceType.GetExistingResourceType(iconId) is { } type
            ? resources.GetSpriteForResource(type)
            : assets.GetUISprite(iconId, BundleName);

    /// <summary>
    /// Skips the check for a resource, so even a resource's id is looked up only in the bundle.
    /// </summary>
    public Sprite? GetIconIfAvailable(string? iconId) =>
        string.IsNullOrEmpty(iconId) ? null : assets.GetSpriteIfAvailable(iconId, BundleName);
}
