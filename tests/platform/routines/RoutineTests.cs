using System.Collections;
using Tessary.Platform.Tests.Scenes;

namespace Tessary.Platform.Tests.Routines;

public sealed class RoutineTests : IDisposable
{
    private readonly HeadlessHost host = new();
    private readonly Trace trace = [];
    private readonly Blank owner;

    public RoutineTests() => owner = new Node().Add<Blank>();

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData("nothing", 1)]
    [InlineData("a value", 1)]
    [InlineData("no seconds", 1)]
    [InlineData("one second", 50)]
    [InlineData("an empty enumerator", 0)]
    [InlineData("a nested wait", 5)]
    [InlineData("another routine", 5)]
    [InlineData("a condition", 7)]
    [InlineData("a condition that holds", 0)]
    [InlineData("the end of the frame", 1)]
    public void Waiting_takes_exactly_its_frames(string kind, int frames)
    {
        var routine = owner.StartRoutine(Yield(kind switch
        {
            "nothing" => null,
            "a value" => 3,
            "no seconds" => new WaitForSeconds(0),
            "one second" => new WaitForSeconds(1),
            "an empty enumerator" => Array.Empty<object>().GetEnumerator(),
            "a nested wait" => Yield(Yield(new WaitForSeconds(0.1f))),
            "another routine" => owner.StartRoutine(Yield(new WaitForSeconds(0.1f))),
            "a condition" => new WaitUntil(() => host.Stage.Time.Frame == 7),
            "a condition that holds" => new WaitUntil(() => true),
            _ => WaitForEndOfFrame.Instance,
        }));

        while (!routine.IsDone && host.Stage.Time.Frame < 100)
            host.RunFrames();

        Assert.Equal(frames, host.Stage.Time.Frame);
    }

    [Theory]
    [InlineData("handle")]
    [InlineData("enumerator")]
    [InlineData("all")]
    [InlineData("deactivation")]
    [InlineData("destruction")]
    public void Stopping_runs_the_finally_blocks_innermost_first(string how)
    {
        var steps = Guarded("outer", Guarded("inner", null));
        var routine = owner.StartRoutine(steps);
        Action stop = how switch
        {
            "handle" => routine.Stop,
            "enumerator" => () => owner.StopRoutine(steps),
            "all" => owner.StopAllRoutines,
            "deactivation" => () => owner.Node.SetActive(false),
            _ => owner.DestroyNow,
        };

        stop();
        owner.Node.SetActive(true);
        host.RunFrames(2);

        Assert.Equal("inner.finally outer.finally", trace.Take());
    }

    [Fact]
    public void A_routine_that_stops_itself_finishes_its_step_first()
    {
        owner.StartRoutine(Guarded("outer", StopEverything()));
        host.RunFrames(3);

        Assert.Equal("stopped outer.finally", trace.Take());

        IEnumerator StopEverything()
        {
            yield return null;
            owner.StopAllRoutines();
            trace.Add("stopped");
            yield return null;
            trace.Add("too far");
        }
    }

    [Fact]
    public void An_exception_ends_only_its_routine_and_releases_those_waiting_for_it()
    {
        var failing = owner.StartRoutine(Guarded("failing", Fail()));
        owner.StartRoutine(Guarded("waiting", failing));
        host.RunFrames();

        Assert.Equal("failing.finally waiting.done waiting.finally", trace.Take());
        Assert.IsType<FormatException>(failing.Failure);
        Assert.Single(host.Log.Errors);

        static IEnumerator Fail()
        {
            yield return null;
            throw new FormatException();
        }
    }

    [Fact]
    public void Disabling_leaves_routines_running_but_none_starts_on_an_inactive_node()
    {
        owner.StartRoutine(Guarded("first", null));
        owner.Enabled = false;
        host.RunFrames();
        owner.Node.SetActive(false);

        Assert.True(owner.StartRoutine(Guarded("second", null)).IsDone);
        Assert.Equal("first.done first.finally", trace.Take());
    }

    private static IEnumerator Yield(object? value)
    {
        yield return value;
    }

    private IEnumerator Guarded(string name, object? wait)
    {
        try
        {
            yield return wait;
            trace.Add($"{name}.done");
        }
        finally
        {
            trace.Add($"{name}.finally");
        }
    }
}
