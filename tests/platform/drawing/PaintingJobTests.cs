/*
 * Paints 1000 parts of which the 500 even ones throw, and expects the exception only after all odd
 * ones are done.
 */
namespace Tessary.Platform.Tests.Drawing;

public sealed class PaintingJobTests
{
    [Fact]
    public void A_part_that_fails_is_heard_of_once_all_others_are_painted()
    {
        var painted = 0;

        Assert.Throws<InvalidOperationException>(() => PaintingJob.Paint(1000, part =>
        {
            if (part % 2 == 0)
                throw new InvalidOperationException();
            // Parts may run on several threads at once.
            Interlocked.Increment(ref painted);
        }));

        Assert.Equal(500, painted);
    }
}
