/*
 * Checks and decodes one cached table on the worker thread. The file holds the serialized rows
 * and, after them, their SHA-256 digest, as StoreStaticDataBackgroundTask writes them. Rows are
 * decoded only if the digest matches, and failures are recorded and end in null instead of an
 * exception.
 */
using System.Security.Cryptography;
using Tessary.Client.Core.Content.Serialization;

namespace Tessary.Client.Core.Content.StaticData.Cache;

/// <summary>Reads a table from its cache file. Deletes the file if it is damaged or empty.</summary>
internal sealed class LoadStaticDataTask<T>(
    StaticDataConfiguration<T> configuration,
    FileInfo file,
    IPerformanceTrackerService performance,
    Serializer serializer,
    Action<List<T>?> callback) : AbstractCallbackBackgroundTask<List<T>?>(callback)
{
    public override List<T>? DoBackgroundWork()
    {
        // Exists is first read here on the worker, not when the task is queued, so it takes
        // account of files that earlier tasks have written or deleted.
        if (!file.Exists)
        {
            ErrorTracking.RecordException(
                "StaticDataFileDoesNotExistInCache", $"Error static data for {configuration} does not exist!");
            return null;
        }

        using var stopwatch = performance.CreateStopwatch("StaticDataNetserializerCacheProvider loading: " + file.FullName);
        try
        {
            var bytes = File.ReadAllBytes(file.FullName);
            // The last 32 bytes are the digest, so a file of 1000 bytes has 968 bytes of rows. For
            // a file shorter than 32 bytes the length is 0, and the comparison below fails because
            // the two spans differ in length.
            var length = Math.Max(0, bytes.Length - SHA256.HashSizeInBytes);
            if (!SHA256.HashData(bytes.AsSpan(0, length)).AsSpan().SequenceEqual(bytes.AsSpan(length)))
                throw new InvalidDataException("The file is damaged.");
            var rows = serializer.Deserialize<List<T>>(new SerializedBytes(bytes, length));
            // An empty list passes the digest check but is discarded too. The callback then gets
            // that empty list, not null.
            if (rows is not { Count: > 0 })
                Discard(null);
            return rows;
        }
        catch (Exception exception)
        {
            Discard(exception);
            return null;
        }
    }

    /// <summary>
    /// Once the file is gone, HasCachedVo returns false for this table instead of offering the same
    /// bad file again.
    /// </summary>
    private void Discard(Exception? cause)
    {
        ErrorTracking.RecordException(
            "LoadingStaticDataFileFromCacheFailed", $"Error static data for {configuration} seems to be empty or corrupt", cause);
        WholeFile.TryDelete(file.FullName);
    }
}
