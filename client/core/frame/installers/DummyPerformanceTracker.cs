/*
 * Hands out stopwatches that read the stage's clock when created and again in End, which Dispose
 * also calls, so that a using block measures its own scope.
 */
namespace Tessary.Client.Core.Frame.Installers;

/// <summary>Creates stopwatches that measure time, but does not store or report the results.</summary>
public sealed class DummyPerformanceTracker : IPerformanceTrackerService
{
    private readonly TimeProvider clock = Stage.Current.Time.Clock;

    public IPerformanceStopwatch CreateStopwatch(string label) => new DummyStopwatch(clock);

    public void Finish()
    {
    }

    private sealed class DummyStopwatch(TimeProvider clock) : IPerformanceStopwatch
    {
        private readonly long start = clock.GetTimestamp();
        private TimeSpan duration;

        public void End() => duration = clock.GetElapsedTime(start);

        /// <summary>
        /// Zero until End has run. A further End measures again from the same start.
        /// </summary>
        public int Duration() => (int)duration.TotalMilliseconds;

        public void Dispose() => End();
    }
}
