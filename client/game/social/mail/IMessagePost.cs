using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Social.Mail;

/// <summary>What one player wrote into a conversation.</summary>
public interface IMessagePost
{
    int ConversationId { get; }

    /// <summary>The height of its row, once that has been measured.</summary>
    float? LayoutHeight { get; set; }

    int PostId { get; }

    IBasePlayer Author { get; }

    string Post { get; }

    /// <summary>The player has reported it.</summary>
    bool IsReported { get; }

    /// <summary>The player ignores its author.</summary>
    bool IsIgnored { get; }

    /// <summary>In UTC.</summary>
    DateTime CreatedAt { get; }
}
