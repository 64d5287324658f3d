namespace Tessary.Client.Core.Communication.Http;

/// <summary>One POST as it was sent. Its address and text may hold secrets.</summary>
public sealed class HttpPost(string url, string text, TimeSpan timeout)
{
    public string Url => url;

    public string Text => text;

    /// <summary>For the whole exchange, up to the last byte of the reply.</summary>
    public TimeSpan Timeout => timeout;

    /// <summary>False if it was given up because the one ahead of it was lost.</summary>
    public bool WasSent { get; set; }
}
