/*
 * Covers the way work travels between threads: actions queued for the main thread run as frames
 * pass, and tasks queued on the worker hand their results back to it. The constructor sets up the
 * log handler and the main thread queue before it makes the worker. Callbacks write into a shared
 * list, so its order shows the order in which they ran, and failures are read from the log or the
 * tracker.
 */
using Tessary.Client.Core.Frame.Files;
using Tessary.Client.Core.Frame.Installers;

namespace Tessary.Client.Tests.Core.Libraries;

public sealed class ThreadQueueTests : StageTest
{
    private readonly List<string> seen = [];
    private readonly BackgroundThreadQueueService worker;

    public ThreadQueueTests()
    {
        CoreLogger.AddHandler(new CoreLoggerEngineHandler());
        MainThreadQueueService.Initialize();
        worker = new(new SingleThreadBackgroundExecutor());
    }

    [Fact]
    public void Actions_run_in_order_at_their_time_and_survive_a_failure()
    {
        MainThreadQueueService.QueueOnMainThread(() => seen.Add("late"), 2);
        // A delay below zero is already due and runs in the first frame, yet after the undelayed
        // actions, even those queued later.
        MainThreadQueueService.QueueOnMainThread(() => seen.Add("overdue"), -1);
        MainThreadQueueService.QueueOnMainThread(() => throw new InvalidOperationException("boom"));
        // An action queued while the queue is being worked off waits for the following frame, so
        // "next frame" is missing from the first check.
        MainThreadQueueService.QueueOnMainThread(() => MainThreadQueueService.QueueOnMainThread(() => seen.Add("next frame")));
        MainThreadQueueService.QueueOnMainThread(() => seen.Add("now"));

        Host.RunFrames();
        Assert.Equal(["now", "overdue"], seen);
        Assert.Contains("boom", Assert.Single(Host.Log.Errors));
        // This stops just short of the two seconds that "late" waits for, and the next 0.2 seconds
        // pass them.
        Host.RunFor(1.9);
        Assert.Equal(["now", "overdue", "next frame"], seen);
        Host.RunFor(0.2);
        Assert.Equal(["now", "overdue", "next frame", "late"], seen);
    }

    [Fact]
    public void Tasks_work_off_the_main_thread_and_report_on_it_in_order()
    {
        foreach (var name in (string[])["first", "failing", "last"])
        {
            worker.QueueOnBackgroundThread(new Job(
                () =>
                    name == "failing" ? throw new IOException("boom") : $"{name} {MainThreadQueueService.IsOnEngineMainThread()}",
                result => seen.Add($"{result} {MainThreadQueueService.IsOnEngineMainThread()}")));
        }

        // Only two results can come, because the failing job logs its error and its callback is
        // not called.
        Host.RunUntil(() => seen.Count == 2);
        Assert.Equal(["first False True", "last False True"], seen);
        Assert.Contains("boom", Assert.Single(Host.Log.Errors));
    }

    [Fact]
    public void A_file_that_cannot_be_read_still_answers()
    {
        var file = Path.Combine(Host.Stage.DataFolder, "note.txt");
        TextUtils.WriteTextContentsToPath(file, "\uFEFFsalt");
        // The missing file and the folder both answer with null, but only one tracked error is
        // expected for the two.
        foreach (var path in (string[])[file, file + ".missing", Host.Stage.DataFolder])
            worker.QueueOnBackgroundThread(new ReadTextFileBackgroundTask(path, text => seen.Add(text ?? "none")));

        Host.RunUntil(() => seen.Count == 3);
        Assert.Equal(["salt", "none", "none"], seen);
        Assert.Equal(["ReadingFileFailed"], Tracker.ErrorNames);
    }

    [Theory]
    [InlineData("[1,2]", 2, false)]
    [InlineData("[]", 0, false)]
    [InlineData("[1,2,", 0, true)]
    [InlineData("{}", 0, true)]
    public void A_broken_table_is_reported_and_never_partly_applied(string json, int count, bool fails)
    {
        var task =
            new JsonBackgroundParsingTask<int>(null, System.Text.Encoding.UTF8.GetBytes(json), new DummyPerformanceTracker());

        // Tuple items are evaluated from left to right, so HasFailed is read after the work has
        // run. "[1,2," counts 0 and not 2, as the values before the break are dropped.
        Assert.Equal((count, fails), (task.DoBackgroundWork().Count, task.HasFailed));
        Assert.Equal(fails ? ["JsonBackgroundParsingTask<Int32>"] : [], Tracker.ErrorNames);
    }

    private sealed class Job(Func<string> work, Action<string> callback) : AbstractCallbackBackgroundTask<string>(callback)
    {
        public override string DoBackgroundWork() => work();
    }
}
