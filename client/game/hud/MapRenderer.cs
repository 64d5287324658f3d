using Tessary.Client.Core.Content.Assets;

namespace Tessary.Client.Game.Hud;

/// <summary>Shows the ground of a map, which consists of several pictures from an asset bundle.</summary>
public sealed class MapRenderer : Component
{
    [Wired] private readonly List<SpriteRenderer> renderers = [];
    [Wired] private readonly Vector2 mapSize;

    [Inject] private readonly IAllAssetsProvider assets = null!;

    private string cachedMapString = "";

    /// <summary>The area that the map covers.</summary>
    public Rect Bounds => Rect.FromMinMax(Node.Position - mapSize / 2, Node.Position + mapSize / 2);

    /// <summary>
    /// Gives each renderer the picture that is named like the renderer's node, if the bundle has such a picture.
    /// </summary>
    /// <param name="season">A tag. Pictures with this tag are preferred.</param>
    /// <param name="prefix">A text that is added in front of the names of the pictures.</param>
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
