namespace Tessary.Client.Core.Communication.Socket.Stomp;

/// <summary>
/// Reports what happens to a sent frame. Each callback is called at most once, and never after the connection is lost.
/// </summary>
public interface IStompMessagePromises
{
    /// <summary>Called when the frame has been passed to the socket, with false if the socket has rejected it.</summary>
    IStompMessagePromises OnSent(Action<bool> callback);

    /// <summary>Called with the server's RECEIPT frame, which confirms the sent frame.</summary>
    IStompMessagePromises OnSuccess(Action<IStompMessage> callback);

    /// <summary>Called with the server's ERROR frame, if the server rejects the sent frame.</summary>
    IStompMessagePromises OnError(Action<IStompMessage> callback);
}

internal sealed class StompMessagePromises : IStompMessagePromises
{
    private Action<bool>? sent;
    private Action<IStompMessage>? success, error;

    public IStompMessagePromises OnSent(Action<bool> callback) => Add(ref sent, callback);

    public IStompMessagePromises OnSuccess(Action<IStompMessage> callback) => Add(ref success, callback);

    public IStompMessagePromises OnError(Action<IStompMessage> callback) => Add(ref error, callback);

    public void RaiseSent(bool isSent) => Raise(ref sent, isSent);

    public void RaiseSuccess(IStompMessage receipt) => Raise(ref success, receipt);

    public void RaiseError(IStompMessage frame) => Raise(ref error, frame);

    private static void Raise<T>(ref Action<T>? callbacks, T value) => Interlocked.Exchange(ref callbacks, null)?.Invoke(value);

    private StompMessagePromises Add<T>(ref Action<T>? callbacks, Action<T> callback)
    {
        callbacks += callback;
        return this;
    }
}
