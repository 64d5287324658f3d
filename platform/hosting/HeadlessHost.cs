using System.Diagnostics;

namespace Tessary.Platform.Hosting;

/// <summary>
/// Runs a stage without a window, as tests do. Frames run only when the caller asks for them, and the clock stands still in
/// between.
/// </summary>
public sealed partial class HeadlessHost : IDisposable
{
    private readonly bool ownsDataFolder;

    /// <param name="content">By default, the content that ships with the program.</param>
    /// <param name="dataFolder">By default, a temporary folder that is deleted when the host is disposed.</param>
    /// <param name="clock">By default, a new clock.</param>
    /// <param name="decodesAhead"><inheritdoc cref="StageOptions.DecodesAhead"/></param>
    public HeadlessHost(
        IContentSource? content = null, string? dataFolder = null, ManualClock? clock = null, bool decodesAhead = false)
    {
        ownsDataFolder = dataFolder is null;
        Clock = clock ?? new ManualClock();
        Stage = new Stage(new StageOptions
        {
            Clock = Clock,
            Content = content ?? FolderSource.Shipped,
            DataFolder = dataFolder ?? Directory.CreateTempSubdirectory("tessary-").FullName,
            Log = Log,
            DecodesAhead = decodesAhead,
        });
        Stage.Get<RandomSource>().Seed(1);
    }

    public Stage Stage { get; }

    public ManualClock Clock { get; }

    public RecordedLog Log { get; } = new();

    /// <summary>How far the clock moves before each frame.</summary>
    public TimeSpan FrameLength { get; set; } = TimeSpan.FromMilliseconds(20);

    public void RunFrames(int count = 1)
    {
        for (var i = 0; i < count; i++)
        {
            Clock.Advance(FrameLength);
            Stage.RunFrame();
        }
    }

    /// <summary>Runs frames until this many seconds have passed on the clock.</summary>
    public void RunFor(double seconds) => RunFrames((int)Math.Ceiling(seconds / FrameLength.TotalSeconds - 1e-6));

    /// <summary>Moves the clock on by the whole time span, then runs a single frame.</summary>
    public void Skip(TimeSpan span)
    {
        Clock.Advance(span);
        Stage.RunFrame();
    }

    /// <summary>
    /// Runs frames until the condition holds. Pauses after each frame, so that worker threads and servers can go on. Unless set
    /// otherwise, a frame moves the stage's clock on by 20 milliseconds, but the pause takes only 2 milliseconds of real time.
    /// </summary>
    /// <param name="condition">Checked before every frame.</param>
    /// <param name="realSeconds">How long to wait, in real time.</param>
    /// <param name="rest">Called after each frame, to wait for a moment. By default, waits for two milliseconds.</param>
    /// <exception cref="TimeoutException">The condition did not hold in time.</exception>
    public void RunUntil(Func<bool> condition, double realSeconds = 180, Action? rest = null)
    {
        using var pause = new ManualResetEventSlim(false, spinCount: 0);
        rest ??= () => pause.Wait(2);
        for (var watch = Stopwatch.StartNew(); !condition(); rest())
        {
            if (watch.Elapsed.TotalSeconds > realSeconds)
                throw new TimeoutException($"The condition never held. Errors so far:\n{string.Join('\n', Log.Errors.Take(10))}");
            RunFrames();
        }
    }

    public void Dispose()
    {
        Stage.Dispose();
        if (ownsDataFolder && Directory.Exists(Stage.DataFolder))
            Directory.Delete(Stage.DataFolder, recursive: true);
    }
}
