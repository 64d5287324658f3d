namespace Tessary.Platform.Tests.Scenes;

public sealed class NodePlaceTests : IDisposable
{
    private readonly HeadlessHost host = new();

    public void Dispose() => host.Dispose();

    [Fact]
    public void Rectangles_follow_their_anchors_at_once_and_count_from_the_bottom_left()
    {
        var screen = new Node { Placement = Placement.At(Vector2.Zero, Vector2.Zero, new Vector2(200, 100)) };
        var inner = new Node("", screen) { OffsetMin = new Vector2(10, 20), OffsetMax = new Vector2(-30, -40) };
        var corner = new Node("", inner) { Placement = Placement.At(Vector2.One, Vector2.Zero, new Vector2(8, 6)) };
        Assert.Equal(new Rect(162, 54, 8, 6), corner.WorldRect);

        screen.SizeDelta = new Vector2(400, 300);

        Assert.Equal(new Rect(10, 20, 360, 240), inner.WorldRect);
        Assert.Equal(new Rect(362, 254, 8, 6), corner.WorldRect);
    }

    [Theory]
    [InlineData(true, 3, 4, 1)]
    [InlineData(false, 2, 6, 2)]
    public void A_new_parent_keeps_either_the_world_or_the_local_place(bool keepWorld, float x, float y, float scale)
    {
        var parent = new Node { LocalPosition = new Vector2(10, 0), LocalRotation = 90, LocalScale = new Vector2(2) };
        var node = new Node { Position = new Vector2(3, 4) };

        node.SetParent(parent, keepWorld);

        Assert.InRange(Vector2.Distance(new Vector2(x, y), node.Position), 0, 1e-4);
        Assert.Equal(new Vector2(scale), node.WorldScale);
        Assert.Throws<InvalidOperationException>(() => parent.SetParent(node));
    }
}
