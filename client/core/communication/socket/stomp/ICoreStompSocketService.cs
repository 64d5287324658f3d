namespace Tessary.Client.Core.Communication.Socket.Stomp;

/// <summary>The STOMP client with the game server's extensions: plug-ins, and a queue that resumes after a reconnect.</summary>
public interface ICoreStompSocketService : IStompSocketService
{
    /// <summary>Hands the callback the frames of exactly this plug-in. False if another callback has them already.</summary>
    bool RegisterPluginMessageCallback(string plugin, IStompSocketServiceMessageCallback callback);

    bool UnregisterPluginMessageCallback(string plugin);

    /// <summary>Subscribes to the player's queue, asking for what was missed since the last plug-in frame.</summary>
    IStompMessagePromises SubscribeToQueue();
}
