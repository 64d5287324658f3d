using System.Collections.Concurrent;
using System.Text;
using Tessary.Client.Core.Frame.Web;

namespace Tessary.Client.Core.Libraries.Performance;

public sealed class PerformanceTrackerSettings
{
    public static PerformanceTrackerSettings? Instance =>
        Stage.Current.Assets.LoadSettings<PerformanceTrackerSettings>("PerformanceTracker/PerformanceTrackerSettings");

    /// <summary>
    /// The address to which the measured times are uploaded. If it is empty, they are only saved on the device.
    /// </summary>
    public string ServerAddress { get; set; } = "";
}

/// <summary>Saves the measured times to a file, with one line for each stopwatch. Then uploads the file.</summary>
public sealed class PerformanceTrackerService : IPerformanceTrackerService
{
    private const float UploadTimeout = 30;

    private readonly DateTime appStartTime = Stage.Current.Time.Clock.GetUtcNow().UtcDateTime;
    private readonly ConcurrentQueue<PerformanceStopwatch> stopwatches = new();
    private readonly string performanceFileName;

    public PerformanceTrackerService(string prefix = "")
    {
        var name = $"{prefix}{Stage.Current.Get<HostDevice>().Model}_perf-{appStartTime:dd-MM-yyyy_hh-mm-ss-tt}.txt";
        performanceFileName = Path.Combine(Stage.Current.DataFolder, string.Concat(name.Split(Path.GetInvalidFileNameChars())));
    }

    public IPerformanceStopwatch CreateStopwatch(string label)
    {
        var stopwatch = new PerformanceStopwatch(label);
        stopwatches.Enqueue(stopwatch);
        return stopwatch;
    }

    /// <summary>Saves all measured times and starts to upload them. A second call would save them all again.</summary>
    public void Finish()
    {
        var lines = stopwatches.Select(each => $"{each.Label}&{Seconds(each.StartTime)}&{Seconds(each.EndTime)}&{each.Height}\n");
        Directory.CreateDirectory(Stage.Current.DataFolder);
        File.AppendAllText(performanceFileName, string.Concat(lines), Encoding.ASCII);
        if (PerformanceTrackerSettings.Instance?.ServerAddress is not { Length: > 0 } address)
            return;
        var file = new ByteArrayContent(File.ReadAllBytes(performanceFileName)) { Headers = { ContentType = new("text/plain") } };
        var form = new MultipartFormDataContent { { file, "upfile", Path.GetFileName(performanceFileName) } };
        new HttpRequestMessage(HttpMethod.Post, address) { Content = form }.SendWithTimeout(UploadTimeout);
    }

    private double Seconds(DateTime time) => (time - appStartTime).TotalSeconds;
}
