namespace Tessary.Client.Core.Communication.Chat;

/// <summary>Passes the events of each chat channel to the listener that is registered for this channel.</summary>
internal sealed class ChatChannelCallbacksProxy
{
    private readonly Dictionary<string, IChatChannelCallbacks> callbacks = [];

    public void RegisterChannelCallback(string channel, IChatChannelCallbacks callback) => callbacks[channel] = callback;

    public void UnregisterChannelCallback(string channel) => callbacks.Remove(channel);

    public void Raise(string channel, Action<IChatChannelCallbacks> news)
    {
        if (callbacks.TryGetValue(channel, out var listener))
            news(listener);
    }
}
