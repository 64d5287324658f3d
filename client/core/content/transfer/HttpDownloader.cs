namespace Tessary.Client.Core.Content.Transfer;

/// <summary>One HTTP GET request, polled from the main thread. Failures are reported by the properties, never thrown.</summary>
public interface IDownloader : IDisposable
{
    /// <summary>Whether the request has ended, with or without an error.</summary>
    bool IsDone { get; }

    bool IsError { get; }

    string? Error { get; }

    /// <summary>
    /// The received part of the body, even after an error. Null until the request has ended, and if there was no response.
    /// </summary>
    byte[]? Data { get; }

    string? DataAsText { get; }

    string Url { get; }

    /// <summary>The HTTP status, or -1 if there was no response.</summary>
    int ResponseCode { get; }

    /// <summary>Starts the request. A request that is still running is aborted.</summary>
    void Send();

    /// <summary>Ends a running request immediately. This counts as an error.</summary>
    void Abort();
}

/// <summary>A download that fails only if the response is incomplete. The caller has to check the HTTP status.</summary>
public class HttpDownloader(string url) : IDownloader
{
    private HttpTransfer? transfer;

    /// <summary>
    /// The start of the file, received by an earlier request that was interrupted. Only the rest is requested, and
    /// <see cref="Data"/> contains both parts.
    /// </summary>
    public byte[]? AlreadyReceived { get; init; }

    /// <summary>The download fails if the body is longer than this. The default is enough for manifests and texts.</summary>
    public long LargestSize { get; init; } = 32 << 20;

    public bool IsDone => transfer?.Outcome is not null;

    public virtual bool IsError => transfer?.Outcome is { State: not TransferState.Finished };

    public virtual string? Error => transfer?.Outcome?.State.ToString();

    public byte[]? Data => transfer?.Outcome?.Body;

    public string? DataAsText => Data is { } bytes ? new StreamReader(new MemoryStream(bytes)).ReadToEnd() : null;

    public string Url => url;

    public int ResponseCode => transfer?.Outcome?.Status ?? -1;

    public void Send()
    {
        Abort();
        transfer = new HttpTransfer(url, AlreadyReceived ?? [], LargestSize);
    }

    public void Abort() => transfer?.Abort();

    public void Dispose() => Abort();
}
