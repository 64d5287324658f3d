namespace Tessary.Client.Core.Communication.Socket.Stomp;

public interface IStompSocketServiceMessageCallback
{
    /// <summary>Every received frame but CONNECTED, RECEIPT and ERROR.</summary>
    void OnStompFrameReceived(IStompMessage frame);
}
