/*
 * Uses the decoder as a task scheduler: blocks all its workers, queues one more task and expects
 * the thread that waits for it to run it.
 */
namespace Tessary.Platform.Tests.Drawing;

public sealed class PictureDecoderTests
{
    [Fact]
    public void Whoever_waits_for_a_picture_decodes_it_while_all_workers_are_busy()
    {
        var decoder = new PictureDecoder();
        using var begun = new CountdownEvent(PictureDecoder.MostWorkers);
        using var end = new ManualResetEventSlim();
        for (var i = 0; i < PictureDecoder.MostWorkers; i++)
        {
            new Task(() =>
            {
                begun.Signal();
                end.Wait();
            }).Start(decoder);
        }

        // A worker that is still free could take the wanted task, so all must be busy first.
        begun.Wait(TestContext.Current.CancellationToken);
        var wanted = new Task<int>(() => Environment.CurrentManagedThreadId);
        wanted.Start(decoder);

        Assert.Equal(Environment.CurrentManagedThreadId, ResultOf(wanted));
        end.Set();
    }

    private static int ResultOf(Task<int> task) => task.Result;
}
