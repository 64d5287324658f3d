using Tessary.Client.Game.Fellowships.Banners;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Social.Mail;

/// <summary>
/// Posts under one subject. The server first tells only that it has changed, and when; until its content has arrived it is loading.
/// </summary>
public interface IConversation
{
    int Id { get; }

    string Subject { get; }

    IBasePlayer? Initiator { get; }

    MessageStatus Status { get; }

    /// <summary>The oldest first.</summary>
    IReadOnlyList<IMessagePost> Posts { get; }

    /// <summary>Only of a fellowship's conversation.</summary>
    GuildBanner? FellowshipBanner { get; }

    /// <summary>Only of a conversation between two.</summary>
    IBasePlayer? OtherPlayer { get; }

    bool IsUpToDate { get; }

    bool IsLoading { get; }

    /// <summary>Its content has been asked for.</summary>
    bool IsWaitingForResponse { get; }

    /// <summary>When its content last changed, in UTC.</summary>
    DateTime UpdatedTimestamp { get; }

    ConversationType Type { get; }

    bool IsStartedByThisPlayer { get; }

    IMessagePost? GetLastPost();

    /// <summary>The names of all, the initiator's last; the game itself is not counted.</summary>
    List<string> GetConversationParticipants();
}
