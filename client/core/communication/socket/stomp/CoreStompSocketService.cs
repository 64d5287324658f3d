using Tessary.Client.Core.Communication.Socket.Transport;

namespace Tessary.Client.Core.Communication.Socket.Stomp;

/// <summary>
/// A STOMP client with the game server's extensions: messages for plug-ins such as the chat, and a message queue.
/// </summary>
public interface ICoreStompSocketService : IStompSocketService
{
    /// <summary>
    /// Registers the callback for all frames of one plug-in. Returns false if the plug-in already has a callback.
    /// </summary>
    bool RegisterPluginMessageCallback(string plugin, IStompSocketServiceMessageCallback callback);

    bool UnregisterPluginMessageCallback(string plugin);

    /// <summary>
    /// Subscribes to the player's message queue. If an earlier message contained a resume id, also requests the messages that
    /// came after that message.
    /// </summary>
    IStompMessagePromises SubscribeToQueue();
}

public sealed class CoreStompSocketService : StompSocketService, ICoreStompSocketService, IStompSocketServiceMessageCallback
{
    public const string PluginHeader = "X-SocketServer-Plugin";

    private readonly Dictionary<string, IStompSocketServiceMessageCallback> plugins = [];
    private string? resumeId;

    public CoreStompSocketService(ICoroutineService coroutineService, IWebsocket websocket) : base(coroutineService, websocket) =>
        RegisterMessageCallbacks(this);

    protected override string[] RequiredHeaders => ["passcode", .. base.RequiredHeaders];

    public bool RegisterPluginMessageCallback(string plugin, IStompSocketServiceMessageCallback callback) =>
        plugins.TryAdd(plugin, callback);

    public bool UnregisterPluginMessageCallback(string plugin) => plugins.Remove(plugin);

    public IStompMessagePromises SubscribeToQueue()
    {
        var frame = new StompMessage("SUBSCRIBE") { ["id"] = "sub-0", ["destination"] = "/queue/" };
        if (!string.IsNullOrEmpty(resumeId))
            frame.SetHeader("X-SocketServer-ResumeFrom", resumeId);
        return SendMessage(frame);
    }

    void IStompSocketServiceMessageCallback.OnStompFrameReceived(IStompMessage frame)
    {
        if (!frame.TryGetHeader(PluginHeader, out var plugin))
            return;

        resumeId = frame["X-SocketServer-ResumeId"] ?? resumeId;
        plugins.GetValueOrDefault(plugin)?.OnStompFrameReceived(frame);
    }
}
