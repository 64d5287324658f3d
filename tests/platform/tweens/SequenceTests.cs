namespace Tessary.Platform.Tests.Tweens;

public sealed class SequenceTests : TweenFixture
{
    [Fact]
    public void Parts_start_from_where_earlier_ones_ended()
    {
        var node = new Node();
        var sequence =
            new Sequence().Append(To(10)).AppendInterval(1).Append(To(0)).Join(node.TweenScale(3, 2).WithEase(Ease.Linear));
        Assert.Equal(4, sequence.Duration);
        AssertAfter(1.5, 10);
        Assert.Equal(1, node.LocalScale.X);
        AssertAfter(1, 5);
        Assert.Equal(1.5f, node.LocalScale.X, 0.001f);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Completing_sets_the_last_values_and_runs_the_remaining_callbacks_in_order(bool withCallbacks)
    {
        var inner = new Sequence().Append(To(20).OnComplete(Note("part"))).AppendCallback(Note("inner"));
        var sequence = new Sequence().AppendCallback(Note("first")).Append(To(10)).Append(inner).Append(To(7, duration: 0))
            .InsertCallback(0.9f, Note("inserted")).OnComplete(Note("end"));
        Host.RunFor(0.5);
        sequence.Complete(withCallbacks);
        AssertAfter(5, 7);
        Assert.Equal(withCallbacks ? ["first", "inserted", "part", "inner", "end"] : ["first"], Called);
    }

    [Fact]
    public void Every_round_calls_back_even_when_a_frame_holds_several()
    {
        new Sequence().AppendCallback(Note("a")).Append(To(10, 0.005f)).AppendCallback(Note("b")).WithLoops(3);
        Host.RunFrames();
        Assert.Equal("ababab", string.Concat(Called));
    }

    [Fact]
    public void Going_backwards_undoes_the_parts_in_reverse()
    {
        var sequence = new Sequence().Append(To(10)).Append(To(30)).WithLoops(Tween.Forever, LoopMode.BackAndForth);
        AssertAfter(2.5, 20);
        AssertAfter(1, 5);
        AssertAfter(2, 20);
        sequence.Seek(0);
        AssertAfter(0.5, 5);
    }

    [Fact]
    public void An_ease_bends_the_whole_time_line()
    {
        new Sequence().Append(To(10)).Append(To(20)).WithEase(Ease.InQuad);
        AssertAfter(1, 5);
    }

    [Theory]
    [InlineData(true, "")]
    [InlineData(false, "later end")]
    public void A_callback_may_kill_or_complete_its_own_sequence(bool kill, string calls)
    {
        var sequence = new Sequence();
        sequence.AppendCallback(kill ? sequence.Kill : () => sequence.Complete()).AppendCallback(Note("later")).Append(To(10));
        sequence.OnComplete(Note("end"));
        AssertAfter(0.1, kill ? 0 : 10);
        Assert.Equal(calls, string.Join(' ', Called));
    }

    [Theory]
    [InlineData(1, true)]
    [InlineData(2, false)]
    public void It_outlives_some_of_its_targets_but_not_all(int destroyed, bool completes)
    {
        Node[] nodes = [new(), new()];
        new Sequence().Append(nodes[0].TweenScale(2, 1)).Append(nodes[1].TweenScale(2, 1)).OnComplete(Note("end"));
        Host.RunFor(0.5);
        Array.ForEach(nodes[..destroyed], node => node.DestroyNow());
        Host.RunFor(2);
        Assert.Equal((completes, completes), (Called.Count == 1, nodes[1].LocalScale.X == 2));
        Assert.Empty(Host.Log.Lines);
    }
}
