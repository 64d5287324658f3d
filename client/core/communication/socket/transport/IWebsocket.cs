namespace Tessary.Client.Core.Communication.Socket.Transport;

/// <summary>
/// A WebSocket for text, used on the main thread and reporting on it. It throws nothing: failures reach the callbacks.
/// </summary>
public interface IWebsocket
{
    bool IsOpened { get; }

    /// <summary>Starts opening; false if it is open already.</summary>
    bool Open(Uri uri, SocketConfiguration configuration);

    void RegisterCallbacks(IWebsocketCallbacks callbacks);

    /// <summary>While the socket is not open the text is dropped and the callback hears nothing.</summary>
    void SendMessage(string text, Action<bool>? messageSentCallback);

    /// <summary>Closes politely; the callbacks hear when it is done. False if it was not open: an opening is aborted.</summary>
    bool Close();

    /// <summary>Drops the connection at once. The callbacks hear nothing more of it.</summary>
    void Abort();
}
