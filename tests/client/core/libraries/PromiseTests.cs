/*
 * Checks how coroutines started as promises advance, wait for each other, fail and are stopped.
 * Most tests run the Steps routine, which notes the frame number at its start and after each yield
 * and counts its unwinding. The host's frames drive the routines, and the expected frame lists
 * show when each step ran. The first step runs within the start call itself, in frame 0.
 */
namespace Tessary.Client.Tests.Core.Libraries;

public sealed class PromiseTests : StageTest
{
    private readonly CoroutineService service;
    private readonly List<int> stepFrames = [];
    private int unwound;

    public PromiseTests() => service = new Node().Add<CoroutineService>();

    [Fact]
    public void A_promise_takes_one_step_a_frame_and_waits_out_times()
    {
        var promise = service.StartCoroutineWithPromise(Steps(null, null, new WaitForSeconds(1), null));

        Host.RunFor(2);

        // Four yields give five entries. The two nulls cost a frame each, the one second wait
        // lasts from frame 2 to 53, and the last null adds one more.
        Assert.Equal([0, 1, 2, 53, 54], stepFrames);
        Assert.True(promise.HasSucceeded);
    }

    /// <summary>
    /// The number limits how many returns from finished routines may follow each other within one
    /// frame. With 2, the start and two returns share frame 0 and the rest falls into frame 1. With
    /// 0 the result is the same as without chaining.
    /// </summary>
    [Theory]
    [InlineData(null, new[] { 0, 1, 2, 3, 4 })]
    [InlineData(20, new[] { 0, 0, 0, 0, 0 })]
    [InlineData(2, new[] { 0, 0, 0, 1, 1 })]
    [InlineData(0, new[] { 0, 1, 2, 3, 4 })]
    public void Returns_from_instant_routines_cost_a_frame_unless_chained(int? chain, int[] frames)
    {
        var steps = Steps(Nothing(), Nothing(), Nothing(), Nothing());
        if (chain is { } most)
            service.StartCoroutineWithDirectChainPromise(steps, most);
        else
            service.StartCoroutineWithPromise(steps);

        Host.RunFrames(6);

        Assert.Equal(frames, stepFrames);
    }

    [Fact]
    public void Those_who_wait_for_a_promise_go_on_when_it_throws()
    {
        var inner = service.StartCoroutineWithPromise(Throwing());
        var outer = service.StartCoroutineWithPromise(Steps(inner));
        var plain = service.StartCoroutine(Steps(inner));

        Host.RunFrames(3);

        Assert.Equal("boom", inner.Failure?.Error);
        Assert.True(outer.HasSucceeded && plain.IsDone);
        // Two routines wait for the failed promise, but the exception is logged only once.
        Assert.Contains("boom", Assert.Single(Host.Log.Errors));
    }

    [Fact]
    public void A_yielded_failure_ends_the_promise_quietly_and_a_routine_handle_loudly()
    {
        // The failure is in place before any frame has run. The single entry in stepFrames shows
        // that the routine never went on to its second yield.
        var refused = service.StartCoroutineWithPromise(Steps(new PromiseFailureYieldInstruction("no"), null));
        Assert.Equal(("no", 1), (refused.Failure?.Error, stepFrames.Count));
        Assert.Empty(Host.Log.Errors);

        // A handle from StartCoroutine cannot be awaited inside a promise. Yielding one fails the
        // promise with NotSupportedException.
        var wrong = service.StartCoroutineWithPromise(Steps(service.StartCoroutine(Nothing())));
        Assert.IsType<NotSupportedException>(wrong.Failure?.OriginalException);
    }

    [Fact]
    public void Stopping_unwinds_every_level_but_not_an_awaited_promise()
    {
        var awaited = service.StartCoroutineWithPromise(Steps(null, null, null));
        var promise = service.StartCoroutineWithPromise(Steps(Steps(awaited)));

        service.StopCoroutine(promise);
        // Both nested Steps levels have run their finally blocks, while the awaited promise has
        // not and goes on to succeed below. The stopped promise itself is never marked as
        // finished.
        Assert.Equal(2, unwound);
        Host.RunFrames(5);

        Assert.False(promise.IsMarkedAsFinished());
        Assert.True(awaited.HasSucceeded);
    }

    /// <summary>
    /// A routine that ends without yielding, so any frame it costs comes from returning to its
    /// caller.
    /// </summary>
    private static IEnumerator Nothing() => Array.Empty<object>().GetEnumerator();

    private static IEnumerator Throwing()
    {
        yield return null;
        throw new InvalidOperationException("boom");
    }

    private IEnumerator Steps(params object?[] yields)
    {
        try
        {
            stepFrames.Add(Host.Stage.Time.Frame);
            foreach (var each in yields)
            {
                yield return each;
                stepFrames.Add(Host.Stage.Time.Frame);
            }
        }
        finally
        {
            // Runs when the routine completes and also when it is disposed of early, which is how
            // stopping is observed.
            unwound++;
        }
    }
}
