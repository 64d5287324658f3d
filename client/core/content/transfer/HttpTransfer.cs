using System.Buffers;
using System.Net;
using System.Net.Http.Headers;

namespace Tessary.Client.Core.Content.Transfer;

internal enum TransferState
{
    Finished,
    Error,
    Aborted,
    TimedOut,
}

internal sealed record TransferOutcome(TransferState State, int Status, byte[]? Body);

/// <summary>One attempt to download a file. The constructor starts the download on a worker thread.</summary>
internal sealed class HttpTransfer
{
    private const int ChunkSize = 1 << 16, MostReserved = 16 << 20;

    private readonly Lock gate = new();
    private readonly MemoryStream body = new();
    private readonly CancellationTokenSource cancellation = new();
    private volatile TransferOutcome? outcome;
    private int status = -1;

    /// <param name="head">
    /// The start of the file, received by an earlier attempt. Only the rest is requested. If the server sends only the rest, the
    /// two parts are joined.
    /// </param>
    public HttpTransfer(string url, byte[] head, long largestSize)
    {
        var connections = Stage.Current.Get<DownloadConnections>();
        connections.Add(Task.Run(() => Run(connections, url, head, largestSize)));
    }

    /// <summary>The result of the download, or null while the download is running.</summary>
    public TransferOutcome? Outcome => outcome;

    public void Abort()
    {
        End(TransferState.Aborted);
        cancellation.Cancel();
    }

    private async Task Run(DownloadConnections connections, string url, byte[] head, long largestSize)
    {
        using var ended = CancellationTokenSource.CreateLinkedTokenSource(cancellation.Token, connections.Lifetime.Token);
        using var timeout = new ResponseTimeout(connections.LongestSilence, ended.Token);
        var chunk = ArrayPool<byte>.Shared.Rent(ChunkSize);
        try
        {
            using var request = new HttpRequestMessage(HttpMethod.Get, url);
            if (head.Length > 0)
                request.Headers.Range = new RangeHeaderValue(head.Length, null);
            using var response =
                await connections.Client.SendAsync(request, HttpCompletionOption.ResponseHeadersRead, timeout.Token);
            Begin(response, head);

            await using var stream = await response.Content.ReadAsStreamAsync(timeout.Token);
            while (await stream.ReadAsync(chunk, timeout.Token) is > 0 and var count)
            {
                Append(chunk.AsSpan(0, count), largestSize);
                timeout.Renew();
            }

            End(TransferState.Finished);
        }
        catch (Exception exception)
        {
            End(exception is OperationCanceledException ? TransferState.TimedOut : TransferState.Error);
        }
        finally
        {
            ArrayPool<byte>.Shared.Return(chunk);
        }
    }

    private void Begin(HttpResponseMessage response, byte[] head)
    {
        lock (gate)
        {
            status = (int)response.StatusCode;
            var goesOn = response.StatusCode == HttpStatusCode.PartialContent;
            if (goesOn && response.Content.Headers.ContentRange?.From != head.Length)
                throw new InvalidDataException("The server sent another range than the one asked for.");
            var whole = (response.Content.Headers.ContentLength ?? 0) + (goesOn ? head.Length : 0);
            body.Capacity = (int)Math.Min(whole, MostReserved);
            if (goesOn)
                body.Write(head);
        }
    }

    private void Append(ReadOnlySpan<byte> bytes, long largestSize)
    {
        lock (gate)
        {
            body.Write(bytes);
            if (body.Length > largestSize)
                throw new InvalidDataException("The body is longer than it may be.");
        }
    }

    private void End(TransferState state)
    {
        lock (gate)
            outcome ??= new TransferOutcome(state, status, status < 0 ? null : Body());
    }

    // If the buffer is exactly full, returns the buffer itself, without copying. Later data cannot change the returned bytes,
    // because the stream would first move to a larger buffer.
    private byte[] Body() => body.Length == body.Capacity ? body.GetBuffer() : body.ToArray();
}
