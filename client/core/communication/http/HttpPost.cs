namespace Tessary.Client.Core.Communication.Http;

/// <summary>An HTTP POST request. Its address and text may contain passwords and tokens.</summary>
public sealed class HttpPost(string url, string text, TimeSpan timeout)
{
    public string Url => url;

    public string Text => text;

    /// <summary>The time limit for sending the request and receiving the complete reply.</summary>
    public TimeSpan Timeout => timeout;

    /// <summary>
    /// Whether the request was sent. It is not sent if it had to wait for an earlier request, and that request was lost.
    /// </summary>
    public bool WasSent { get; set; }
}
