/*
 * Replaces the network socket under the STOMP client: what the client sends is collected in Sent,
 * and the test answers through Receive, Close or Lose. Callbacks run inside these calls, with no
 * thread or delay between. RegisterCallbacks has to come before any of them, as there is no
 * callback object until then.
 */
using Tessary.Client.Core.Communication.Socket.Transport;

namespace Tessary.Client.Tests.Core.Communication;

/// <summary>A socket whose other end is the test.</summary>
internal sealed class ScriptedSocket : IWebsocket
{
    private IWebsocketCallbacks callbacks = null!;

    public bool IsOpened { get; private set; }

    public List<string> Sent { get; } = [];

    public void RegisterCallbacks(IWebsocketCallbacks callbacks) => this.callbacks = callbacks;

    public void Receive(string text) => callbacks.OnWebsocketMessageReceived(text);

    public void Abort() => IsOpened = false;

    public bool Open(Uri uri, SocketConfiguration configuration)
    {
        IsOpened = true;
        callbacks.OnWebsocketOpened();
        return true;
    }

    public void SendMessage(string text, Action<bool>? messageSentCallback)
    {
        Sent.Add(text);
        messageSentCallback?.Invoke(true);
    }

    /// <summary>
    /// A polite end, reported as a clean close. Abort, by contrast, reports nothing.
    /// </summary>
    public bool Close()
    {
        Abort();
        callbacks.OnWebsocketClosed(wasClean: true);
        return true;
    }

    /// <summary>
    /// A broken link: the socket is already shut when the error is reported, and no close is
    /// reported.
    /// </summary>
    public void Lose()
    {
        Abort();
        callbacks.OnWebsocketError("lost", "");
    }
}
