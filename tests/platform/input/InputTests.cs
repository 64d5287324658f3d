namespace Tessary.Platform.Tests.Input;

public sealed class InputTests : IDisposable
{
    private readonly HeadlessHost host = new();

    private InputState Input => host.Input;

    public void Dispose() => host.Dispose();

    [Fact]
    public void A_touch_shows_each_phase_once_and_then_is_gone()
    {
        host.Press(new Vector2(10, 20));
        Assert.Equal([new TouchPoint(0, TouchPhase.Began, new Vector2(10, 20), default, 1)], Input.Touches.ToArray());
        Input.FeedMove(new Vector2(12, 20));
        host.Move(new Vector2(15, 18));
        Assert.Equal([new TouchPoint(0, TouchPhase.Moved, new Vector2(15, 18), new Vector2(5, -2), 1)], Input.Touches.ToArray());
        host.RunFrames();
        Assert.Equal((TouchPhase.Stationary, Vector2.Zero), (Input.Touches[0].Phase, Input.Touches[0].Delta));
        host.Release();
        Assert.Equal(TouchPhase.Ended, Input.Touches[0].Phase);
        host.Move(new Vector2(1, 1));
        Assert.Empty(Input.Touches.ToArray());
        Assert.Equal(new Vector2(1, 1), Input.Hover);
    }

    [Fact]
    public void Nothing_that_happens_within_one_frame_is_lost()
    {
        Input.FeedPress(new Vector2(0, 0));
        Input.FeedMove(new Vector2(90, 0));
        Input.FeedRelease();
        Input.FeedPress(new Vector2(5, 5));
        Input.FeedCancel();
        List<string> seen = [];
        for (var i = 0; i < 6; i++)
        {
            host.RunFrames();
            seen.AddRange(Input.Touches.ToArray().Select(touch => $"{touch.Phase} {touch.Position.X}"));
        }

        Assert.Equal(["Began 0", "Moved 90", "Ended 90", "Began 5", "Canceled 5"], seen);
    }

    [Fact]
    public void Fingers_keep_their_ids_and_their_order()
    {
        host.Press(new Vector2(1, 1), finger: 3);
        host.Press(new Vector2(200, 2), finger: 1);
        host.Press(new Vector2(300, 3), finger: InputState.MaxTouches);
        Assert.Equal([3, 1], Input.Touches.ToArray().Select(touch => touch.FingerId));
        host.Release(finger: 3);
        host.RunFrames();
        Assert.Equal(1, Assert.Single(Input.Touches.ToArray()).FingerId);
    }

    [Theory]
    [InlineData(0.1, 5, 2)]
    [InlineData(0.6, 5, 1)]
    [InlineData(0.1, 80, 1)]
    public void Only_a_quick_and_near_tap_counts_up(double pause, float distance, int count)
    {
        host.Tap(new Vector2(100, 100));
        host.RunFor(pause);
        host.Tap(new Vector2(100 + distance, 100));
        Assert.Equal(count, Input.Touches[0].TapCount);
    }

    [Fact]
    public void Keys_text_and_wheel_last_one_frame_and_keep_their_order()
    {
        Input.FeedText("a");
        Input.FeedKeyDown(Key.Backspace, KeyModifiers.Control);
        Input.FeedWheel(new Vector2(0, 1));
        Input.FeedWheel(new Vector2(0, 2));
        host.Type("é😀");
        Assert.Equal(["a", "Backspace", "é", "😀"],
            Input.Strokes.ToArray().Select(stroke => stroke.Text ?? stroke.Key.ToString()));
        Assert.True(Input.Strokes[1].Control);
        Assert.Equal(3, Input.Wheel.Y);
        host.RunFrames();
        Assert.Equal((0, 0, true), (Input.Strokes.Length, Input.Wheel.Y, Input.IsHeld(Key.Backspace)));
        Input.FeedCancel();
        host.RunFrames();
        Assert.False(Input.IsHeld(Key.Backspace));
    }

    [Fact]
    public void What_a_click_or_key_may_change_comes_a_frame_later()
    {
        Input.FeedText("a");
        Input.FeedPress(default);
        Input.FeedRelease();
        Input.FeedText("b");
        Input.FeedKeyDown(Key.Tab);
        Input.FeedText("c");
        Input.FeedKeyDown(Key.Left);
        Input.FeedKeyDown(Key.Left);
        Input.FeedHover(new Vector2(10, 0));
        Input.FeedWheel(new Vector2(0, 1));
        Input.FeedHover(new Vector2(500, 0));
        List<string> seen = [];
        do
        {
            host.RunFrames();
            seen.Add(string.Join(' ', [
                .. Input.Touches.ToArray().Select(touch => $"{touch.Phase}"),
                .. Input.Strokes.ToArray().Select(stroke => stroke.Text ?? $"{stroke.Key}"),
                .. Input.Wheel == default ? [] : new[] { $"turned at {Input.Hover?.X}" }]));
        }
        while (Input.IsBehind);

        Assert.Equal(["a", "Began", "Ended", "b Tab", "c Left", "Left turned at 10", ""], seen);
    }

    [Fact]
    public void Escape_means_back_once_unless_somebody_consumed_it()
    {
        host.PressKey(Key.Escape);
        Assert.True(Input.BackPressed);
        Input.Consume(Key.Escape);
        Assert.False(Input.BackPressed);
        Input.FeedKeyDown(Key.Escape, isRepeat: true);
        host.RunFrames();
        Assert.False(Input.BackPressed);
    }
}
