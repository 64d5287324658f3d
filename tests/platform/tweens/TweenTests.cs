namespace Tessary.Platform.Tests.Tweens;

public sealed class TweenTests : TweenFixture
{
    [Fact]
    public void It_reads_its_start_after_the_delay_and_completes_once_on_time()
    {
        var tween = To(10).Relative().WithDelay(0.5f).OnStart(Note("start")).OnComplete(() => Called.Add($"end {Value}"));
        AssertAfter(0.4, 0);
        Value = 100;
        AssertAfter(0.6, 105);
        AssertAfter(0.5, 110);
        tween.Complete();
        tween.Seek(0);
        AssertAfter(0.1, 110);
        Assert.Equal(["start", "end 110"], Called);
        Assert.Equal((true, false, false), (tween.IsComplete, tween.IsPlaying, tween.IsActive));
    }

    [Theory]
    [InlineData("kill", 5, false)]
    [InlineData("kill all", 5, false)]
    [InlineData("destroy", 5, false)]
    [InlineData("complete", 10, true)]
    [InlineData("complete all", 10, true)]
    [InlineData("complete silently", 10, false)]
    [InlineData("deactivate", 10, true)]
    public void Killing_is_not_completing(string action, float value, bool callsBack)
    {
        var node = new Node();
        var tween = To(10).For(node).OnComplete(Note("end"));
        Host.RunFor(0.5);
        switch (action)
        {
            case "kill": tween.Kill(); tween.Complete(); break;
            case "kill all": node.KillTweens(); break;
            case "destroy": node.DestroyNow(); tween.Complete(); break;
            case "complete": tween.Complete(); break;
            case "complete all": Tween.CompleteAll(node); break;
            case "complete silently": tween.Complete(withCallbacks: false); break;
            case "deactivate": node.SetActive(false); break;
        }

        Assert.Equal(action == "deactivate", tween.IsPlaying);
        AssertAfter(1, value);
        Assert.Equal(callsBack ? ["end"] : [], Called);
        Assert.Empty(Host.Log.Lines);
    }

    [Theory]
    [InlineData(LoopMode.Restart, 2, 10)]
    [InlineData(LoopMode.BackAndForth, 8, 0)]
    public void Loops_restart_or_turn_around(LoopMode mode, float inSecondRound, float atEnd)
    {
        To(10).WithLoops(2, mode).OnComplete(Note("end"));
        AssertAfter(1.2, inSecondRound);
        AssertAfter(2, atEnd);
        Assert.Single(Called);
    }

    [Fact]
    public void An_endless_loop_never_completes_even_without_length()
    {
        var endless = To(10, duration: 0).WithLoops(Tween.Forever).OnComplete(Note("end"));
        endless.Complete();
        AssertAfter(1, 10);
        Assert.True(endless.IsPlaying);
        Assert.Empty(Called);
    }

    [Fact]
    public void It_can_be_paused_and_sought()
    {
        var tween = To(10).Paused().OnComplete(Note("end"));
        AssertAfter(0.2, 0);
        tween.Seek(0.6f);
        AssertAfter(0.2, 6);
        tween.Play();
        AssertAfter(0.2, 8);
        tween.Seek(9);
        AssertAfter(0, 10);
        Assert.Equal(["end"], Called);
    }

    [Fact]
    public void A_callback_may_restart_its_own_tween()
    {
        var tween = To(10);
        tween.OnComplete(() => tween.Seek(0));
        AssertAfter(1.5, 5);
    }

    [Fact]
    public void An_exception_ends_that_tween_alone()
    {
        var broken = Tween.Over(1, _ => throw new InvalidOperationException("broken")).OnComplete(Note("end"));
        To(10);
        AssertAfter(1, 10);
        Assert.Contains("broken", Assert.Single(Host.Log.Errors));
        Assert.Equal((false, 0), (broken.IsActive, Called.Count));
    }

    [Fact]
    public void A_punch_swings_both_ways_and_ends_where_it_began()
    {
        var node = new Node { LocalScale = new Vector2(2) };
        var scales = Trace(node.PunchScale(new Vector2(0.5f), 1, vibrato: 4, elasticity: 0.4f), () => node.LocalScale.X);
        Assert.Equal(2.5f, scales.Max(), 0.01f);
        Assert.Equal(1.85f, scales.Min(), 0.01f);
        Assert.Equal(2, scales[^1]);
    }

    [Fact]
    public void A_jump_touches_down_between_its_arcs()
    {
        var node = new Node();
        var places = Trace(node.LocalJump(new Vector2(100, 0), height: 30, jumps: 2, duration: 0.8f), () => node.Position);
        Assert.Equal([(25, 30), (50, 0), (75, 30), (100, 0)], places.Chunk(10).Select(part => Rounded(part[^1])));
    }

    [Fact]
    public void A_path_passes_its_waypoints_at_even_speed()
    {
        var node = new Node();
        var places = Trace(node.TweenPath([new(20, 10), new(200, 0)], 2).WithEase(Ease.Linear), () => node.Position);
        var steps = places.Zip(places.Skip(1), Vector2.Distance).ToList();
        Assert.InRange(steps.Max() / steps.Min(), 1, 1.5f);
        Assert.Contains(places, place => Vector2.Distance(place, new Vector2(20, 10)) < 1.5f);
        Assert.Equal(new Vector2(200, 0), places[^1]);
    }

    [Theory]
    [InlineData(false, 180)]
    [InlineData(true, 0)]
    public void A_turn_goes_all_the_way_or_the_shortest(bool shortest, float halfway)
    {
        var node = new Node { LocalRotation = 350 };
        (shortest ? node.TweenRotationShortest(10, 1) : node.TweenRotation(10, 1)).WithEase(Ease.Linear);
        Host.RunFor(0.5);
        Assert.Equal(halfway, node.LocalRotation, 0.01f);
    }

    [Fact]
    public void Running_tweens_allocate_nothing()
    {
        var node = new Node();
        new Sequence().Append(node.TweenScale(2, 0.1f)).Join(node.TweenPath([Vector2.One], 0.1f)).WithLoops(Tween.Forever);
        Host.RunFor(1);
        var before = GC.GetAllocatedBytesForCurrentThread();
        Host.RunFor(1);
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
    }

    private static (int, int) Rounded(Vector2 place) => ((int)MathF.Round(place.X), (int)MathF.Round(place.Y));

    private List<T> Trace<T>(Tween tween, Func<T> read)
    {
        List<T> seen = [];
        tween.OnUpdate(() => seen.Add(read()));
        Host.RunFor(tween.Duration);
        return seen;
    }
}
