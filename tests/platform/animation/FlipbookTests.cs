/*
 * Checks that a flipbook shows its first frame at once and then changes by the clock.
 */
namespace Tessary.Platform.Tests.Animation;

public sealed class FlipbookTests
{
    [Theory]
    [InlineData(true, "120")]
    [InlineData(false, "122")]
    public void Frames_follow_each_other_and_loop_or_rest(bool loop, string expected)
    {
        using var host = new HeadlessHost();
        Sprite[] frames = [.. Enumerable.Range(0, 3).Select(number => new Sprite(Texture.Placeholder) { Path = $"{number}" })];
        var renderer = new Node().Add<SpriteRenderer>();
        renderer.Node.Add(new Flipbook { Frames = frames, FramesPerSecond = 10, Loop = loop });
        Assert.Same(frames[0], renderer.Sprite);
        var seen = "";
        // At ten frames a second, steps of 0.12 read frames 1, 2 and then 3, which wraps to 0 or
        // rests on 2.
        for (var i = 0; i < 3; i++, seen += renderer.Sprite)
            host.RunFor(0.12);
        Assert.Equal(expected, seen);
    }
}
