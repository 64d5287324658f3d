using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Effects;

public interface IEffectConfigTooltipSpriteResolver
{
    /// <summary>Returns the icon of the resource with this name, or else the effect icon with this name.</summary>
    Sprite? GetIcon(string? iconId);

    /// <summary>Returns the effect icon with this name. If there is none, returns null without reporting an error.</summary>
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
