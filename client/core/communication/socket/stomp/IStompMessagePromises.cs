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
