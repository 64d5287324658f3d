using System.Globalization;
using Tessary.Api.Records;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Social.Mail;

/// <summary>One post in a conversation.</summary>
public interface IMessagePost
{
    int ConversationId { get; }

    /// <summary>The height of the post's row in the list. Null until the height has been measured.</summary>
    float? LayoutHeight { get; set; }

    int PostId { get; }

    IBasePlayer Author { get; }

    string Post { get; }

    /// <summary>Whether the player has reported the post.</summary>
    bool IsReported { get; }

    /// <summary>Whether the player ignores the author of the post.</summary>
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
