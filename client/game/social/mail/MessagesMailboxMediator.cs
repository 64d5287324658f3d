using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Engine.Ui.Lists;
using Tessary.Client.Game.Hud.Indicators;

namespace Tessary.Client.Game.Social.Mail;

/// <summary>Lists all conversations. The content of a conversation is loaded when its row comes into view.</summary>
public sealed class MessagesMailboxMediator : AbstractContent
{
    public const int PAGE_REQUEST_COUNT = 15;

    [Wired] private readonly Template rowTemplate = null!;
    [Wired] private readonly Node emptyMailbox = null!, loadingIndicator = null!;
    [Wired] private readonly RecyclerScrollview list = null!;

    [Inject] private readonly IMessagesDataProvider messages = null!;
    [Inject] private readonly RequestMessagesOverviewCommand requestOverview = null!;
    [Inject] private readonly RequestMessagesCommand requestMessages = null!;
    [Inject] private readonly RequestDeleteMessageCommand deleteMessage = null!;
    [Inject] private readonly RequestMessageMarkAsReadCommand markAsRead = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;
    [Inject] private readonly ClearIndicatorCommand clearIndicator = null!;

    private ConversationViewAdapter? adapter;
    private bool isWaitingForOverviewRequest;

    private static MessagesMailboxType MailboxType => MessagesMailboxType.COMBINED;

    private MessagesMailbox Mailbox => messages.GetMailBox(MailboxType);

    protected override void SetupUI()
    {
        clearIndicator.Execute(IndicatorId.MESSAGES);
        isWaitingForOverviewRequest = true;
        requestOverview.Execute(MailboxType);
        UpdateStatusObjects();
        adapter = new ConversationViewAdapter(this);
        list.SetAdapter(adapter);
    }

    [Inject]
    private void Listen(MailboxUpdatedSignal mailboxUpdated) => Subscribe(mailboxUpdated, type =>
    {
        if (type != MailboxType)
            return;
        isWaitingForOverviewRequest = false;
        UpdateStatusObjects();
        adapter?.UpdateData(Mailbox.GetAllConversations());
    });

    // Removes the badge for new mail, because the player sees the mail in the open mailbox. Also reloads the conversations.
    [Inject]
    private void WatchForMail(IIndicatorDetector badges, IndicatorsModelUpdatedSignal badgesUpdated) =>
        Subscribe(badgesUpdated, () =>
    {
        if (badges.Detect(IndicatorId.MESSAGES) == 0)
            return;
        clearIndicator.Execute(IndicatorId.MESSAGES);
        requestOverview.Execute(MailboxType);
    });

    private void UpdateStatusObjects()
    {
        loadingIndicator.SetActive(Mailbox.Count == 0 && isWaitingForOverviewRequest);
        emptyMailbox.SetActive(Mailbox.Count == 0 && !isWaitingForOverviewRequest);
    }

    private void Open(IConversation conversation)
    {
        if (conversation.IsLoading)
            return;
        openDialog.Execute(DialogConstants.MessagesConversationWindow, conversation);
        markAsRead.Execute(MailboxType, conversation);
    }

    private void Load(IConversation conversation)
    {
        if (!conversation.IsUpToDate && !conversation.IsWaitingForResponse)
            requestMessages.Execute(MailboxType, Mailbox.GetIndexOfConversation(conversation.Id), PAGE_REQUEST_COUNT);
    }

    private sealed class ConversationViewAdapter(MessagesMailboxMediator mailbox)
        : AbstractTemplateBasedViewAdapter<IConversation, ConversationListEntryView>(
            mailbox.rowTemplate, mailbox.Mailbox.GetAllConversations())
    {
        protected override Node InstantiateObject(Template rowTemplate, int viewType) =>
            mailbox.Container.Instantiate(rowTemplate, null);

        protected override void SetViewData(ConversationListEntryView view, IConversation data)
        {
            view.Setup(data, mailbox.Open, each => mailbox.deleteMessage.Execute(MailboxType, each));
            mailbox.Load(data);
        }
    }
}
