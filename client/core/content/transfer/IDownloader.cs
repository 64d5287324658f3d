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
