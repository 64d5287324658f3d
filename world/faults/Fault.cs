using Microsoft.AspNetCore.Http;
using Tessary.World.Hosting;

namespace Tessary.World.Faults;

/// <summary>A fault that is switched on. It ends after a given number of requests, or when it is released.</summary>
public sealed class Fault
{
    private readonly TaskCompletionSource reached = new(TaskCreationOptions.RunContinuationsAsynchronously);
    private readonly TaskCompletionSource released = new(TaskCreationOptions.RunContinuationsAsynchronously);
    private readonly string target;
    private readonly Func<Fault, Exchange, HttpContext, Task> play;
    private int left, kept;

    internal Fault(string target, int times, Func<Fault, Exchange, HttpContext, Task> play) =>
        (this.target, left, this.play) = (target, times, play);

    /// <summary>
    /// Completes as soon as the fault has affected a request. A reply that the fault holds back may still be waiting then.
    /// </summary>
    public Task Reached => reached.Task;

    internal Task Released => released.Task;

    internal int RepliesKept => Released.IsCompleted ? 0 : Volatile.Read(ref kept);

    /// <summary>Ends the fault, and sends all replies that it holds back.</summary>
    public void Release() => released.TrySetResult();

    internal bool TryClaim(Sighting sighting)
    {
        if (left <= 0 || Released.IsCompleted || !sighting.Matches(target))
            return false;
        left--;
        return true;
    }

    /// <summary>Keeps a reply back until the time is up or <see cref="Release"/> ends the fault.</summary>
    internal async Task KeepUntilAsync(Task timeIsUp)
    {
        Interlocked.Increment(ref kept);
        reached.TrySetResult();
        await Task.WhenAny(timeIsUp, Released);
        Interlocked.Decrement(ref kept);
    }

    internal async Task PlayAsync(Exchange exchange, HttpContext context)
    {
        try
        {
            await play(this, exchange, context);
        }
        finally
        {
            reached.TrySetResult();
        }
    }
}
