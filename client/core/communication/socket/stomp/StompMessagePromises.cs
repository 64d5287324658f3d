namespace Tessary.Client.Core.Communication.Socket.Stomp;

/// <summary>What becomes of a sent frame. Each callback runs at most once, and none if the connection is lost first.</summary>
public interface IStompMessagePromises
{
    /// <summary>The frame was handed to the socket, or that failed.</summary>
    IStompMessagePromises OnSent(Action<bool> callback);

    /// <summary>The server answered with this RECEIPT.</summary>
    IStompMessagePromises OnSuccess(Action<IStompMessage> callback);

    /// <summary>The server answered with this ERROR.</summary>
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
