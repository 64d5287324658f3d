using Tessary.Api.Json;
using Tessary.Client.Core.Communication;

namespace Tessary.Client.Core.Frame.Files;

/// <summary>
/// Turns a downloaded JSON array into a list, which is passed to the callback. If the text is damaged, reports an error, sets
/// <see cref="HasFailed"/> and returns an empty list.
/// </summary>
public sealed class JsonBackgroundParsingTask<T>(
    Action<List<T>>? callback, byte[] data, IPerformanceTrackerService performanceTracker)
    : AbstractCallbackBackgroundTask<List<T>>(callback)
{
    public bool HasFailed { get; private set; }

    public override List<T> DoBackgroundWork()
    {
        using var stopwatch =
            performanceTracker.CreateStopwatch($"JsonBackgroundParsingTask - {typeof(T).GetTypeNameIncludingGenerics()}");
        try
        {
            return WireJson.Deserialize<List<T>>(data, WireLog.Instance)
                ?? throw new InvalidDataException("The text is no JSON array.");
        }
        catch (Exception exception)
        {
            HasFailed = true;
            ErrorTracking.RecordException(
                GetType().GetTypeNameIncludingGenerics(), "Error parsing json static data list", exception);
            return [];
        }
    }
}
