namespace Tessary.Client.Core.Content.Transfer;

/// <summary>One GET, polled from the main thread. It never throws: its outcome can be read once it is done.</summary>
public interface IDownloader : IDisposable
{
    /// <summary>Also after an error.</summary>
    bool IsDone { get; }

    bool IsError { get; }

    string? Error { get; }

    /// <summary>The body as far as it came, also after an error; null without a response.</summary>
    byte[]? Data { get; }

    string? DataAsText { get; }

    string Url { get; }

    /// <summary>The HTTP status; -1 without a response.</summary>
    int ResponseCode { get; }

    /// <summary>Begins a try, in place of any earlier one.</summary>
    void Send();

    /// <summary>Ends a running try at once, as an error.</summary>
    void Abort();
}

/// <summary>A download that fails only if no whole reply arrives; the status is the caller's to judge.</summary>
public class HttpDownloader(string url) : IDownloader
{
    private HttpTransfer? transfer;

    /// <summary>
    /// The start of the file, from a try that was cut off. Only the rest is asked for; <see cref="Data"/> has both.
    /// </summary>
    public byte[]? AlreadyReceived { get; init; }

    /// <summary>A body that grows past this fails the try. Unless said, it leaves room for manifests and texts.</summary>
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
