using Tessary.Client.Core.Content.Assets;

namespace Tessary.Client.Game.Hud;

/// <summary>Shows the ground of a map, by giving the pictures of a bundle to the sprite renderers below its node.</summary>
public sealed class MapRenderer : Component
{
    [Wired] private readonly List<SpriteRenderer> renderers = [];
    [Wired] private readonly Vector2 mapSize;

    [Inject] private readonly IAllAssetsProvider assets = null!;

    private string cachedMapString = "";

    /// <summary>The area of the map, which does not depend on the pictures.</summary>
    public Rect Bounds => Rect.FromMinMax(Node.Position - mapSize / 2, Node.Position + mapSize / 2);

    /// <summary>Each renderer gets the picture of its node's name. Where the bundle has none, the old one stays.</summary>
    /// <param name="season">Prefers pictures with that tag.</param>
    /// <param name="prefix">Goes before the names.</param>
    public void LoadMap(string bundleName, string? season = null, string? prefix = null)
    {
        var map = prefix + bundleName + season;
        if (map == cachedMapString)
            return;
        foreach (var renderer in renderers)
            renderer.Sprite = assets.GetTagSpecificSpriteIfAvailable(prefix + renderer.Node.Name, bundleName, season ?? "")
            ?? renderer.Sprite;
        cachedMapString = map;
    }

    public void SetRendererEnabled(bool enabled) => renderers.ForEach(renderer => renderer.Enabled = enabled);
}
