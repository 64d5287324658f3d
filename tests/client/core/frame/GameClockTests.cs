/*
 * Drives the game clock through the host's frames and checks when delayed, repeating and countdown
 * calls run. Time moves only when a test runs frames or shifts the date, so results don't depend
 * on the speed of the machine. Callbacks add to the seen list, whose order is the order in which
 * they ran. The expected times rest on a default frame of 20 milliseconds, except where a test
 * sets its own.
 */
namespace Tessary.Client.Tests.Core.Frame;

public sealed class GameClockTests : StageTest
{
    private readonly List<string> seen = [];

    [Fact]
    public void Due_calls_run_newest_first_and_a_failure_ends_only_its_own()
    {
        GameClock.DelayCall(seen.Add, 0.5f, "oldest", once: true);
        // This call repeats, so the single error found after two more seconds proves that a
        // failing call is removed.
        GameClock.DelayCall(() => throw new InvalidOperationException("boom"), 0.5f, once: false);
        // A call added while others run has to wait for a later frame even with a delay of 0, so
        // "nested" is absent from the first check.
        GameClock.DelayCall(() => GameClock.DelayCall(() => seen.Add("nested"), 0), 0.5f);
        GameClock.DelayCall(() => seen.Add("newest"), 0.5f);

        // At 0.48 seconds nothing is due; the next frame reaches 0.5 and runs all four.
        Host.RunFor(0.48);
        Assert.Empty(seen);
        Host.RunFrames();
        Assert.Equal(["newest", "oldest"], seen);
        Host.RunFor(2);

        Assert.Equal(["newest", "oldest", "nested"], seen);
        var error = Assert.Single(Tracker.Errors);
        Assert.StartsWith("InvalidOperationException", error.Name);
        Assert.StartsWith("GameClockDelayedCallFailed. Handler: (Type: Tessary.", error.Reason);
    }

    [Theory]
    [InlineData(0.1f, 100)]
    [InlineData(0.3f, 33)]
    [InlineData(0f, 600)]
    public void A_repeating_call_keeps_its_pace_at_sixty_frames(float interval, int runsInTenSeconds)
    {
        // 600 frames of 166,667 ticks make 100,000,200 ticks, just over ten seconds, so the
        // hundredth run of the 0.1 second call still fits. At 0.3 seconds the 33rd run falls at
        // 9.9, and an interval of 0 runs once a frame.
        Host.FrameLength = TimeSpan.FromTicks(166_667);
        GameClock.DelayCall(() => seen.Add(""), interval, once: false);

        Host.RunFrames(600);

        Assert.Equal(runsInTenSeconds, seen.Count);
    }

    [Fact]
    public void Missed_ticks_are_skipped()
    {
        GameClock.OneSecondCall(() => seen.Add($"{GameClock.TimeSinceStartMilliSec}"), executeImmediate: true);
        GameClock.SetPause(true);
        // Time goes on during the pause, but calls don't run. The first frame after it comes at
        // 5500 and makes up for the missed seconds with one run. The next run is at 6000, on the
        // old whole-second beat, not at 6500.
        Host.RunFor(5.48);
        GameClock.SetPause(false);
        Host.RunFor(1);

        Assert.Equal(["0", "5500", "6000"], seen);
    }

    [Theory]
    [InlineData(25 * 24)]
    [InlineData(-1)]
    public void Timers_go_on_after_the_date_leaps(int hours)
    {
        GameClock.OneSecondCall(() => seen.Add(""));
        Host.Clock.ShiftDate(TimeSpan.FromHours(hours));
        Host.RunFrames();
        // Drops whatever the leap itself set off, so only the three seconds that follow are
        // counted.
        seen.Clear();

        Host.RunFor(3);

        Assert.Equal(3, seen.Count);
        // A leap forward counts as time passed: 600 hours and 3 seconds make 2,160,003. A leap
        // back is left out, which leaves 3.
        Assert.Equal(Math.Max(hours, 0) * 3600 + 3, GameClock.TimeSinceStart);
    }

    [Fact]
    public void A_servers_impossible_date_is_not_believed()
    {
        var now = GameClock.UtcNow;
        GameClock.CatchUpWith(DateTimeOffset.MaxValue);
        Host.RunFor(2);

        Assert.Equal(now.AddSeconds(2), GameClock.UtcNow, TimeSpan.FromSeconds(0.1));
    }

    [Fact]
    public void A_logout_from_inside_a_call_silences_the_rest_of_the_frame_but_not_new_calls()
    {
        GameClock.DelayCall(() => seen.Add("old session"), 0);
        GameClock.DelayCall(
            () =>
            {
                // Calls run newest first, so this one comes before "old session" although both are
                // due in the same frame. Removal must therefore reach calls that the running loop
                // has not got to yet, but spare the one added on the next line.
                GameClock.RemoveAllCalls();
                GameClock.DelayCall(() => seen.Add("new session"), 0);
            },
            0);

        Host.RunFrames(2);

        Assert.Equal(["new session"], seen);
    }

    [Fact]
    public void A_frame_with_running_calls_allocates_nothing()
    {
        var runs = 0;
        GameClock.DelayCall(() => runs++, 0.1f, once: false);
        MainThreadQueueService.Initialize();
        // Ten frames of warm-up keep one-time allocations out of the measurement.
        Host.RunFrames(10);

        var before = GC.GetAllocatedBytesForCurrentThread();
        Host.RunFrames(100);

        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    [Fact]
    public void A_countdown_finishes_once_even_if_it_restarts_at_once()
    {
        var timer = new CountDownTimer();
        // The first countdown is already over at -1, and its finish callback restarts the same
        // timer. A timer that cleared itself after the callback would wipe out the new run.
        timer.Start(-1, null, () => timer.Start(3.5, left => seen.Add($"{left}"), () => seen.Add("done")));

        Host.RunFor(8);

        Assert.Equal(["3.5", "2.5", "1.5", "0.5", "done"], seen);
    }

    [Fact]
    public void A_timer_keeps_its_last_setting_and_never_fires_early()
    {
        var timer = new GameClockTimer();
        // Taken 0.3 seconds before the timer is set, so the end lies between two whole seconds of
        // that timer. The callbacks report IsOver to show that neither comes early.
        var remaining = RemainingTime.CreateRemainingTimeFor(1);
        Host.RunFor(0.3);
        timer.Set(1, () => seen.Add("replaced"));
        timer.Set(remaining, () => seen.Add($"over {remaining.IsOver()}"));
        new GameClockTimer().Set(RemainingTime.ZERO, () => seen.Add("never"));
        new CountDownTimer().Start(remaining, null, () => seen.Add($"counted down {remaining.IsOver()}"));

        Host.RunFor(3);

        Assert.Equal(["counted down True", "over True"], seen.Order());
    }

    [Fact]
    public void A_wait_ends_with_the_next_whole_second()
    {
        // A wait of 0.5 seconds begun at 0.9 is done at 1.0, because it ends on the clock's whole
        // second and not after its full length.
        Host.RunFor(0.9);
        var wait = new WaitForGameClockRealtimeSeconds(0.5f);
        Assert.False(wait.IsDone);
        Host.RunFor(0.1);
        Assert.True(wait.IsDone);
    }
}
