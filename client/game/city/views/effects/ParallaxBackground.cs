namespace Tessary.Client.Game.City.Views.Effects;

/// <summary>Moves its node sideways by a share of the way that some content has been scrolled.</summary>
public sealed class ParallaxBackground : Component
{
    [Wired] private readonly Node contentRectT = null!;

    private float startX, startingContentRectOffsetMinX;

    public float ParallaxFactor { get; set; }

    /// <summary>1 goes with the content, -1 against it.</summary>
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
