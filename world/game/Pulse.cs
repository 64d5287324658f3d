namespace Tessary.World.Game;

/// <summary>Repeats some work at regular intervals. The work never runs twice at the same time.</summary>
internal sealed class Pulse : IAsyncDisposable
{
    private readonly CancellationTokenSource end = new();
    private readonly Task beating;

    public Pulse(TimeProvider clock, TimeSpan interval, Action work, Action<Exception>? onFailure) =>
        beating = BeatAsync(new PeriodicTimer(interval, clock), work, onFailure);

    public async ValueTask DisposeAsync()
    {
        await end.CancelAsync().ConfigureAwait(false);
        await beating.ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing);
        end.Dispose();
    }

    private async Task BeatAsync(PeriodicTimer timer, Action work, Action<Exception>? onFailure)
    {
        using (timer)
        {
            while (await timer.WaitForNextTickAsync(end.Token).ConfigureAwait(false))
            {
                try
                {
                    // Runs the work on a thread-pool thread. This loop may run on the thread that fires the clock's timers, which
                    // must not be blocked.
                    await Task.Run(work, end.Token).ConfigureAwait(false);
                }
                catch (Exception failure) when (failure is not OperationCanceledException)
                {
                    onFailure?.Invoke(failure);
                }
            }
        }
    }
}
