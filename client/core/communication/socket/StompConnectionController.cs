/*
 * Translates messages and signals from the bus into calls on StompBackendConnection. The socket
 * information and the start-up data may arrive in either order: Init connects at once if the
 * start-up data is there, and otherwise the start-up signal does it through Connect. A start-up
 * signal that comes first has no effect, because the connection has no channel yet.
 */
using Tessary.Api.Services;
using Tessary.Client.Core.Communication.Socket.Stomp;
using Tessary.Client.Core.Frame.Lifecycle;
using Tessary.Client.Core.Frame.Startup;

namespace Tessary.Client.Core.Communication.Socket;

/// <summary>
/// Opens the push channel after the socket information and the start-up data have arrived. Closes it when the program enters the
/// background, and opens it again afterwards.
/// </summary>
public sealed class StompConnectionController(
    StompBackendConnection connection,
    IStompConnectionModelSetter model,
    AppEnteredBackgroundSignal enteredBackground,
    AppEnteredForegroundSignal enteredForeground,
    CityStartupProcessedSignal startupProcessed) : QuorController
{
    public void Connect()
    {
        ErrorTracking.Log("StompSocketConnectionController - ConnectAsync()");
        connection.Connect();
    }

    public void Disconnect()
    {
        ErrorTracking.Log("StompSocketConnectionController - CloseConnection()");
        connection.Close();
    }

    protected override void Invalidate() => connection.Invalidate();

    protected override void SubscribeToBus()
    {
        Subscribe<ResponseMobileServiceGetSocketInfo>(OnMobileServiceGetSocketInfo);
        Subscribe(enteredBackground, Disconnect);
        Subscribe(enteredForeground, OnAppEnteredForeground);
        Subscribe(startupProcessed, Connect);
    }

    private void OnMobileServiceGetSocketInfo(ResponseMobileServiceGetSocketInfo response)
    {
        var info = response.ResponseData;
        model.Url = info.url;
        model.Token = info.token;
        model.SocketInfoReceived = true;
        // Comes after the model is filled, because Init may connect at once and code that reacts
        // to that can read the model.
        connection.Init(info.url, info.token);
    }

    private void OnAppEnteredForeground()
    {
        // Closed is also the state before Init, in which case Connect does nothing. In
        // Disconnecting, the close requested on entering the background is still under way, so the
        // new connection has to wait.
        if (connection.State == StompSocketServiceState.Closed)
            Connect();
        else if (connection.State == StompSocketServiceState.Disconnecting)
            connection.TryDelayedReconnect();
    }
}
