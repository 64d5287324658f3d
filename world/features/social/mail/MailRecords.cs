namespace Tessary.World.Features;

/// <summary>Describes conversations to the client of one player.</summary>
internal static class MailRecords
{
    private const string Folder = "combined";

    public static MessageMetadataVO Overview(Turn turn) => new()
    {
        folder = Folder,
        metadata = turn.Shared<Mailbox>(turn.PlayerId).Envelopes.ToDictionary(each => each.Key, each => (int)each.Value.Changed),
    };

    public static MessageListVO Page(Turn turn, IEnumerable<int> conversations)
    {
        List<MessageVO> found = [.. conversations.Select(id => Of(turn, turn.Shared<Conversation>(id)))];
        return new MessageListVO { folder = Folder, messages = found, length = found.Count };
    }

    public static MessageVO Of(Turn turn, Conversation conversation)
    {
        var envelope = turn.Shared<Mailbox>(turn.PlayerId).Envelopes[conversation.Id];
        var record = conversation.Initiator == Conversation.Support
            ? new SystemMessageVO()
            : turn.Players.FindFellowship(conversation.Fellowship) is { } fellowship
                ? new GuildMessageVO
                {
                    guildId = fellowship.Id,
                    guild = new GuildInfoVO { id = fellowship.Id, name = fellowship.Name, banner = fellowship.Banner },
                }
                : new MessageVO();
        record.id = conversation.Id;
        record.subject = conversation.Subject;
        record.initiator = Person(turn, conversation.Initiator);
        record.recipients = [.. conversation.Recipients.Select(id => Person(turn, id).name)];
        record.status = envelope.IsRead ? "read" : "new";
        record.posts = [.. conversation.Letters.Select(letter => Of(turn, letter))];
        record.created_at = $"{conversation.Letters[0].Written}";
        record.updatedAt = (int)envelope.Changed;
        return record;
    }

    public static MessagePostVO Of(Turn turn, Letter letter)
    {
        var box = turn.Shared<Mailbox>(turn.PlayerId);
        return new MessagePostVO
        {
            post_id = letter.Id,
            author = Person(turn, letter.Author),
            post = letter.Text,
            is_reported = box.Reports.ContainsKey(letter.Id),
            isIgnored = box.Ignored.Contains(letter.Author),
            created_at = $"{letter.Written}",
        };
    }

    private static BasePlayerVO Person(Turn turn, int id) => turn.Players.Find(id) is { } player
        ? PlayerRecords.Short(player)
        : new BasePlayerVO { player_id = id, name = "The Heralds", avatar = "portraitIdSupport", race = "none" };
}
