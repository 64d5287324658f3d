namespace Tessary.Client.Core.Communication.Socket.Stomp;

public interface IStompSocketServiceMessageCallback
{
    /// <summary>Called for every received frame except CONNECTED, RECEIPT and ERROR.</summary>
    void OnStompFrameReceived(IStompMessage frame);
}
