/*
 * Writes one table to its cache file on the worker thread, in the layout that LoadStaticDataTask
 * checks: first the serialized rows, then their SHA-256 digest. An exception is recorded and goes
 * no further, as the cache is only a copy of downloaded data.
 */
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
            WholeFile.Write(file.FullName, this, static (stream, task) => task.Write(stream), isUrgent: false);
        }
        catch (Exception exception)
        {
            ErrorTracking.RecordException(
                "StoringStaticDataFailed", $"Storing the file {file.FullName} to disk failed", exception);
        }
    }

    // Writes to the disk while serializing, so that no copy of a large table has to fit into memory.
    private void Write(Stream stream)
    {
        using var digest = SHA256.Create();
        // The inner block must end before the digest is read: disposing the buffer flushes the
        // last bytes and closes the CryptoStream, which completes the hash. leaveOpen keeps the
        // target stream open for the digest.
        using (var content = new BufferedStream(new CryptoStream(stream, digest, CryptoStreamMode.Write, leaveOpen: true)))
            serializer.Serialize(content, data);
        stream.Write(digest.Hash!);
    }
}
