namespace Tessary.World.Features;

internal static class MessageService
{
    private const int MaxPage = 50;

    public static MessageMetadataVO GetMessageOverview(Turn turn, RequestMessageServiceGetMessageOverview request)
    {
        _ = OpenMailbox(turn);
        return MailRecords.Overview(turn);
    }

    /// <summary>
    /// Despite its name, the request's <c>page</c> is the position of the first conversation to return. The newest is at 0.
    /// </summary>
    public static MessageListVO FetchMessages(Turn turn, RequestMessageServiceFetchMessages request) => MailRecords.Page(
        turn,
        OpenMailbox(turn).NewestFirst.Skip(Math.Max(request.page, 0)).Take(Math.Clamp(request.pageSize, 0, MaxPage))
            .Select(each => each.Key));

    public static MessageVO MarkMessageAsRead(Turn turn, RequestMessageServiceMarkMessageAsRead request)
    {
        var conversation = Mail.Find(turn, request.conversationId);
        OpenMailbox(turn).Envelopes[conversation.Id].IsRead = true;
        return MailRecords.Of(turn, conversation);
    }

    public static void DeleteMessage(Turn turn, RequestMessageServiceDeleteMessage request)
    {
        var box = OpenMailbox(turn);
        box.Envelopes.Remove(request.conversationId);
        box.Unseen.Remove(request.conversationId);
        box.Coming.RemoveAll(answer => answer.Conversation == request.conversationId);
    }

    public static MessageConversationPostVO ReplyMessage(Turn turn, RequestMessageServiceReplyMessage request)
    {
        var conversation = Mail.Find(turn, request.conversationId);
        if (conversation.Initiator == Conversation.Support)
            throw new RefusalException("Not sent", "Nobody reads answers to this letter.");
        var letter = Mail.Answer(turn, conversation, request.message);
        return new MessageConversationPostVO { conversationId = conversation.Id, messagePost = MailRecords.Of(turn, letter) };
    }

    public static MessageVO SendMessage(Turn turn, RequestMessageServiceSendMessage request)
    {
        var names = (request.recipientNames ?? "")
            .Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);
        if (names.Length is 0 or > Mail.MaxRecipients)
            throw new RefusalException("Not sent", $"A letter goes to between 1 and {Mail.MaxRecipients} players.");
        var everybody = turn.Players.Ranked().ToLookup(player => player.Name, StringComparer.OrdinalIgnoreCase);
        var recipients = names.Select(name => everybody[name].MaxBy(player => player.Name == name)?.Id
            ?? throw new RefusalException("Not sent", $"Nobody here is called {name}.")).Distinct().ToList();
        if (recipients.Contains(turn.PlayerId))
            throw new RefusalException("Not sent", "You cannot write to yourself.");
        return MailRecords.Of(turn, Mail.Begin(turn, request.subject, request.message, recipients));
    }

    public static MessageVO SendGuildMessage(Turn turn, RequestMessageServiceSendGuildMessage request)
    {
        var fellowship = turn.Players.FindFellowship(turn.Player.Fellowship)
            ?? throw new RefusalException("Not sent", "You are in no fellowship.");
        List<int> others = [.. fellowship.Members.Keys.Where(id => id != turn.PlayerId)];
        return MailRecords.Of(turn, Mail.Begin(turn, request.subject, request.message, others, fellowship.Id));
    }

    public static void ReportPlayer(Turn turn, RequestMessageServiceReportPlayer request)
    {
        var conversation = Mail.Find(turn, request.messageId);
        var reason = (request.reason ?? "").Trim();
        if (conversation.Letters.Find(letter => letter.Id == request.postId) is not { } reported
            || reported.Author == turn.PlayerId || reported.Author == Conversation.Support || reason.Length is 0 or > 200)
            throw new RefusalException("Not reported", "This letter cannot be reported.");
        var box = OpenMailbox(turn);
        box.Reports[reported.Id] = reason;
        box.Ignored.Add(reported.Author);
        box.SendAnew();
    }

    // The server tells the client about changes, also in the mailbox, only if the request has read `City`.
    private static Mailbox OpenMailbox(Turn turn)
    {
        _ = turn.City;
        return turn.Shared<Mailbox>(turn.PlayerId);
    }
}
