using System.Security.Cryptography;
using Tessary.Client.Core.Content.Serialization;

namespace Tessary.Client.Core.Content.StaticData.Cache;

internal sealed class StoreStaticDataBackgroundTask<T>(
    Serializer serializer, IPerformanceTrackerService performance, FileInfo file, List<T> data) : AbstractResultLessBackgroundTask
{
    protected override void DoBackgroundWorkWithoutResult()
    {
        using var stopwatch = performance.CreateStopwatch("StaticDataNetserializerCacheProvider storing data: " + file.FullName);
        try
        {
            var stream = new MemoryStream();
            serializer.Serialize(stream, data);
            stream.Write(SHA256.HashData(stream.GetBuffer().AsSpan(0, (int)stream.Length)));
            WholeFile.Write(file.FullName, stream.GetBuffer().AsSpan(0, (int)stream.Length), isUrgent: false);
        }
        catch (Exception exception)
        {
            ErrorTracking.RecordException(
                "StoringStaticDataFailed", $"Storing the file {file.FullName} to disk failed", exception);
        }
    }
}
