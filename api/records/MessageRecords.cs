/*
 * Holds the mailbox: a MessageListVO names a folder and its messages, and a MessageVO carries its
 * posts with their authors. Guild and system messages fit into the same list because they derive
 * from MessageVO.
 */
#nullable disable

namespace Tessary.Api.Records;

public sealed class MessageConversationPostVO : AbstractVO { public int conversationId; public MessagePostVO messagePost; }

public sealed class MessageListVO : AbstractVO
{
    public List<MessageVO> messages;
    public int length;
    public string folder;
}

public sealed class MessageMetadataVO : AbstractVO { public string folder; public Dictionary<int, int> metadata; }

public sealed class MessagePostVO : AbstractVO
{
    public int post_id;
    public BasePlayerVO author;
    public string post;
    public bool is_reported, isIgnored;
    public string created_at;
}

public class MessageVO : AbstractVO
{
    public int id;
    public string subject;
    public BasePlayerVO initiator;
    public List<string> recipients;
    public string status;
    public List<MessagePostVO> posts;
    /// <summary>
    /// Is text while updatedAt is an int, so the two cannot be compared before this one is parsed.
    /// </summary>
    public string created_at;
    public int updatedAt;
}

public sealed class GuildMessageVO : MessageVO { public int guildId; public GuildInfoVO guild; }

public sealed class SystemMessageVO : MessageVO;
