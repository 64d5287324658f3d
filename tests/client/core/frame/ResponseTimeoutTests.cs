/*
 * Checks with a fake clock that the timeout counts only time in which the program was running.
 */
using Microsoft.Extensions.Time.Testing;

namespace Tessary.Client.Tests.Core.Frame;

public sealed class ResponseTimeoutTests
{
    [Fact]
    public void Time_in_which_the_program_was_paused_is_not_held_against_the_other_side()
    {
        var clock = new FakeTimeProvider();
        using var timeout = new ResponseTimeout(TimeSpan.FromSeconds(30), clock: clock);

        Assert.False(IsOverAfter(seconds: 29));
        // One jump of an hour looks like a paused program, so it must not use up the 30 seconds.
        clock.Advance(TimeSpan.FromHours(1));
        Assert.False(IsOverAfter(seconds: 2));
        timeout.Renew();
        // Renewing starts the count afresh: 26 seconds are too few, and 4 more make 30.
        Assert.False(IsOverAfter(seconds: 26));
        Assert.True(IsOverAfter(seconds: 4));

        bool IsOverAfter(int seconds)
        {
            // Moves second by second, since one large step would be taken for a pause.
            for (var second = 0; second < seconds; second++)
                clock.Advance(TimeSpan.FromSeconds(1));
            return timeout.Token.IsCancellationRequested;
        }
    }
}
