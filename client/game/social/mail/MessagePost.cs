using System.Globalization;
using Tessary.Api.Records;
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

public sealed class MessagePost(int conversationId, MessagePostVO vo) : IMessagePost
{
    public int ConversationId => conversationId;

    public float? LayoutHeight { get; set; }

    public int PostId => vo.post_id;

    public IBasePlayer Author { get; } = new BasePlayer(vo.author);

    public string Post { get; } = (vo.post ?? "").Replace('\r', '\n').Trim();

    public bool IsReported => vo.is_reported;

    public bool IsIgnored => vo.isIgnored;

    public DateTime CreatedAt { get; } = int.Parse(vo.created_at, CultureInfo.InvariantCulture).ConvertFromServerTimeStamp();
}
