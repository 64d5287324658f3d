namespace Tessary.Client.Game.Social.Chat;

/// <summary>A room of the chat.</summary>
public interface ICoreChatChannel
{
    string ChannelName { get; }

    IReadOnlyList<long> ClientIds { get; }

    /// <summary>The oldest first.</summary>
    IReadOnlyList<CoreChatMessage> History { get; }

    CoreChatMessage? NewestChatMessage { get; }

    /// <summary>In seconds since 1970.</summary>
    long LastSeenTimestamp { get; }

    /// <summary>Those of others that are newer than <see cref="LastSeenTimestamp"/>.</summary>
    int NumUnreadMessages { get; }

    bool HasUnreadMessages { get; }
}
