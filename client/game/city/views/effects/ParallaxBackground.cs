namespace Tessary.Client.Game.City.Views.Effects;

/// <summary>
/// Moves a background sideways while content is scrolled, by a fraction of the distance that the content moves.
/// </summary>
public sealed class ParallaxBackground : Component
{
    [Wired] private readonly Node contentRectT = null!;

    private float startX, startingContentRectOffsetMinX;

    public float ParallaxFactor { get; set; }

    /// <summary>1 to move in the same direction as the content, -1 to move in the opposite direction.</summary>
    public int Direction { get; set; } = 1;

    protected override void OnStart()
    {
        startX = Node.Position.X;
        startingContentRectOffsetMinX = contentRectT.OffsetMin.X;
    }

    protected override void OnUpdate() => Node.Position = Node.Position with
    {
        X = startX + (contentRectT.OffsetMin.X - startingContentRectOffsetMinX) * ParallaxFactor * Direction,
    };
}
