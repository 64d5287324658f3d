namespace Tessary.Client.Game.WorldMap.Map;

/// <summary>Keeps the paper under the camera, however far that goes. The pattern lies still.</summary>
public sealed class WorldMapBackdrop : Component
{
    [Wired] private readonly TiledRenderer paper = null!;
    [Wired] private readonly Camera worldMapCamera = null!;

    protected override void OnLateUpdate()
    {
        if (paper.Sprite is not { Bounds.Size: var tile })
            return;
        var seen = worldMapCamera.VisibleRect;
        var (first, last) = (Floor(seen.Min / tile) * tile, (Floor(seen.Max / tile) + Vector2.One) * tile);
        paper.Area = Rect.FromMinMax(first, last);
    }

    private static Vector2 Floor(Vector2 point) => new(MathF.Floor(point.X), MathF.Floor(point.Y));
}
