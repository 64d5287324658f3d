using Tessary.Api;
using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Popups;
using Tessary.Client.Game.Fellowships;

namespace Tessary.Client.Game.Social.Mail;

public sealed class MessagesController(
    IMessagesDataManipulator manipulator, IMessagesDataProvider messages, IMessageDraftDataProvider draft,
    IMessageDraftManipulator draftManipulator, IOwnGuildDataProvider ownGuild, OpenDialogCommand openDialog,
    MessageCreateMessageSentSignal.Trigger sent, MessageCreateMessageFailedSignal.Trigger failed)
    : QuorController
{
    private bool isAskingAgain;

    public void RequestMessageOverview(MessagesMailboxType type) =>
        MessageBus.SendBackendMessage(new RequestMessageServiceGetMessageOverview(type.Folder));

    public void RequestMessages(MessagesMailboxType type, int offset, int amount)
    {
        var conversations = messages.GetMailBox(type).GetAllConversations();
        if (offset < 0 || offset >= conversations.Count)
        {
            ErrorTracking.RecordException(
                "OffsetRequestHigherThanList", $"Only know about {conversations.Count} but {offset} was requested");
            return;
        }

        if (!conversations[offset].IsUpToDate && !conversations[offset].IsWaitingForResponse)
            RequestPage(type, offset, [.. conversations.Skip(offset).Take(amount)]);
    }

    public void RequestMessageMarkAsRead(MessagesMailboxType type, IConversation conversation)
    {
        MessageBus.SendBackendMessage(new RequestMessageServiceMarkMessageAsRead(conversation.Id));
        manipulator.SetConversationStatus(type, conversation.Id, MessageStatus.READ);
    }

    public void DeleteMessage(MessagesMailboxType type, IConversation conversation) => openDialog.Execute(
        DialogConstants.ConfirmationPopup,
        ConfirmationPopupParam
            .Create(this._("MESSAGES|Delete Message"), this._("MESSAGES|Are you sure you want to delete the message?"))
            .SetOnConfirm(this._("Delete"), () =>
            {
                SendOrTakeBack(new RequestMessageServiceDeleteMessage(conversation.Id), () => RequestMessageOverview(type));
                manipulator.RemoveConversation(type, conversation.Id);
            })
            .SetOnCancel(this._("Cancel"), null));

    public void RequestAnswerConversation(IConversation conversation, string text, Action onEnded)
    {
        draftManipulator.SetReplyDraft(conversation.Id, text);
        SendForVerdict([new RequestMessageServiceReplyMessage(conversation.Id, text)], End, () => End(isSent: false));

        void End(bool isSent)
        {
            // Keeps the draft if the player has changed it since sending.
            if (isSent && draft.GetReplyDraft(conversation.Id) == text)
                draftManipulator.SetReplyDraft(conversation.Id, "");
            onEnded();
        }
    }

    public void CacheConversationReply(IConversation conversation, string text) =>
        draftManipulator.SetReplyDraft(conversation.Id, text);

    public void SetDraftConversationType(ConversationType type) => draftManipulator.SetConversationType(type);

    public void SetDraftTexts(string subject, string body) => draftManipulator.SetTexts(subject, body);

    public void RequestSendMessage()
    {
        if (!draft.CanSendMessage())
            return;
        var subject = draft.GetSubject();
        var body = draft.GetBody();
        ServerRequest request = draft.GetConversationType() == ConversationType.FELLOWSHIP
            ? new RequestMessageServiceSendGuildMessage(body, subject)
            : new RequestMessageServiceSendMessage(string.Join(", ", draft.GetRecipients()), body, subject);
        draftManipulator.SetSendInTransit(true);
        SendForVerdict([request], End, () => End(isSent: false));

        void End(bool isSent)
        {
            // Keeps the draft if the player has changed its subject or body since sending.
            if (isSent && (draft.GetSubject(), draft.GetBody()) == (subject, body))
                draftManipulator.InvalidateDraftMessage();
            draftManipulator.SetSendInTransit(false);
            if (isSent)
                sent.Fire();
            else
                failed.Fire();
        }
    }

    public void RequestReportPlayer(IMessagePost post, string reason)
    {
        MessageBus.SendBackendMessage(new RequestMessageServiceReportPlayer(post.ConversationId, post.PostId, reason));
        RequestMessageOverview(MessagesMailboxType.COMBINED);
    }

    public void OpenCreateMessageWithRecipient(string playerName)
    {
        if (draft.IsEmpty())
        {
            Begin();
            return;
        }

        openDialog.Execute(
            DialogConstants.ConfirmationPopup,
            ConfirmationPopupParam
                .Create(this._("Delete Draft"), this._("There is an existing draft - do you want to start a new message?"))
                .SetOnConfirm(this._("New message"), Begin)
                .SetOnCancel(this._("Cancel"), null));

        void Begin()
        {
            draftManipulator.InvalidateDraftMessage();
            draftManipulator.AddRecipient(playerName);
            openDialog.Execute(DialogConstants.MessagesWindow, DialogConstants.MessageCreateContent);
        }
    }

    protected override void SubscribeToBus()
    {
        Subscribe<ResponseMessageServiceGetMessageOverview>(response => manipulator.UpdateOverview(response.ResponseData));
        Subscribe<ResponseMessageServiceFetchMessages>(response => manipulator.UpdateMessages(response.ResponseData));
        Subscribe<ResponseMessageServiceReplyMessage>(response => manipulator.UpdateConversation(
            MessagesMailboxType.COMBINED, response.ResponseData.conversationId, response.ResponseData.messagePost));
        Subscribe<ResponseMessageServiceSendMessage>(response => Add(response.ResponseData));
        Subscribe<ResponseMessageServiceSendGuildMessage>(response => Add(response.ResponseData));
    }

    protected override void Invalidate() => isAskingAgain = false;

    [Inject]
    private void Listen(OwnGuildChangedSignal guildChanged) => Subscribe(guildChanged, () =>
    {
        if (!ownGuild.IsInGuild && draft.GetConversationType() == ConversationType.FELLOWSHIP)
            draftManipulator.SetConversationType(ConversationType.GROUP);
    });

    // Also requests the list again, because a new message changes the order of the server's list.
    private void Add(MessageVO message)
    {
        manipulator.AddConversation(MessagesMailboxType.COMBINED, message);
        RequestMessageOverview(MessagesMailboxType.COMBINED);
    }

    private void RequestPage(MessagesMailboxType type, int offset, List<Conversation> page)
    {
        var last = page.FindLastIndex(conversation => !conversation.IsUpToDate);
        List<int> awaited = [.. page.Where(conversation => !conversation.IsUpToDate).Select(conversation => conversation.Id)];
        manipulator.SetConversationsWaitingForResponse(type, awaited, true);
        SendForVerdict(
            [new RequestMessageServiceFetchMessages(type.Folder, offset, last + 1)], _ => End(isAnswered: true),
            () => End(isAnswered: false));

        // Requests the list once more if a conversation is missing in the response.
        void End(bool isAnswered)
        {
            var missing = awaited.FindAll(id => messages.GetMailBox(type).GetConversation(id) is { IsUpToDate: false });
            if (missing.Count > 0)
                manipulator.SetConversationsWaitingForResponse(type, missing, false);
            var shouldAsk = isAnswered && missing.Count > 0 && !isAskingAgain;
            isAskingAgain = shouldAsk;
            if (shouldAsk)
                RequestMessageOverview(type);
        }
    }
}
