/*
 * Loads pictures from the program's resources for the other resolvers to build on. Icons are found
 * by name under "ui/icons/" and kept in a cache until memory runs low; pictures asked for by path
 * bypass that cache.
 */
using Tessary.Client.Core.Frame.Memory;
using static Tessary.Client.Core.Content.Sprites.SpriteProviderConstants;

namespace Tessary.Client.Core.Content.Sprites.Resolvers;

public sealed class BaseSpriteResolver : SignalSubscriber, IBaseSpriteResolver
{
    private readonly Dictionary<string, Sprite> iconSpriteCache = [];

    public BaseSpriteResolver(LowMemorySignal lowMemory) => Subscribe(lowMemory, iconSpriteCache.Clear);

    /// <summary>
    /// Report returns null, so the chain runs on to the question mark. The result is null only if
    /// that is missing as well.
    /// </summary>
    public Sprite? GetSpriteForName(string? name) =>
        GetUiIcon(name) ?? MissingSprite.Report("SpriteForNameNotFound", name ?? "") ?? GetFallbackSprite();

    public Sprite? GetUiIcon(string? name)
    {
        if (string.IsNullOrEmpty(name))
            return null;
        if (iconSpriteCache.TryGetValue(name, out var known))
            return known;
        // Only icons that were found are cached, so a missing one is looked up again on the next
        // call.
        return GetOptionalSprite(RESOURCE_ICONS_PATH + name) is { } icon ? iconSpriteCache[name] = icon : null;
    }

    public Sprite? GetOptionalSprite(string path) => Stage.Current.Assets.Load<Sprite>(path);

    public Sprite? GetSpriteWithErrorTracking(string path) =>
        GetOptionalSprite(path)
            ?? MissingSprite.Report("MissingSpriteInResources", "Sprite doesn't exist at Resources path " + path);

    public Sprite? GetFallbackSprite() => GetUiIcon(FALLBACK_SPRITE_PATH);

    public Sprite? GetResearchIcon() => GetSpriteForName(TECH_RESEARCH_ICON);

    public Sprite? GetUIIconFromResources(string? name) => GetUiIcon(RESOURCE_ICON_PREFIX + name);
}
