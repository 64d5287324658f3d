using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Engine.Ui.Texts;
using Tessary.Client.Game.Fellowships;

namespace Tessary.Client.Game.Social.Mail;

/// <summary>The mail window. It shows the mailbox or the form for a new message.</summary>
public sealed class MessagesWindowMediator : AbstractWindowMediator
{
    public void SwitchToInboxTab() => OpenTab(DialogConstants.MessageOverviewContent);
}

/// <summary>The form for a new message. The draft keeps the input when the player closes the form.</summary>
public sealed class MessageCreateContentMediator : AbstractContent
{
    [Wired] private readonly InputField subjectInput = null!, bodyInput = null!;
    [Wired] private readonly Text subjectCharactersText = null!, bodyCharactersText = null!, fellowshipName = null!;
    [Wired] private readonly EllipsisText recipientsText = null!;
    [Wired] private readonly Button recipientsField = null!;
    [Wired] private readonly Toggle fellowshipToggle = null!;
    [Wired] private readonly Node groupRecipients = null!, fellowshipRecipients = null!, recipientsHint = null!;
    [Wired] private readonly ButtonComponent sendButton = null!;
    [Wired] private readonly Animator sendAnimation = null!;

    [Inject] private readonly IMessageDraftDataProvider draft = null!;
    [Inject] private readonly IOwnGuildDataProvider ownGuild = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;
    [Inject] private readonly RequestSendMessageCommand send = null!;
    [Inject] private readonly MessageDraftSetConversationTypeCommand setConversationType = null!;
    [Inject] private readonly MessageDraftSetTextsCommand setTexts = null!;

    [Callable]
    public void OnSendAnimationFinished() => (ParentMediator as MessagesWindowMediator)?.SwitchToInboxTab();

    protected override void SetupUI()
    {
        subjectInput.CharacterLimit = MessagesConstants.MAX_SUBJECT_LENGTH;
        bodyInput.CharacterLimit = MessagesConstants.MAX_MESSAGE_LENGTH;
        UpdateUi();
        subjectInput.ValueChanged += _ => KeepTexts();
        bodyInput.ValueChanged += _ => KeepTexts();
        subjectInput.Submitted += _ => bodyInput.Select();
        recipientsField.Clicked += () => openDialog.Execute(DialogConstants.MessageAddRecipientWindow);
        fellowshipToggle.ValueChanged += isOn =>
            setConversationType.Execute(isOn ? ConversationType.FELLOWSHIP : ConversationType.GROUP);
        sendButton.OverwriteOnClickListener(() =>
        {
            sendAnimation.SetTrigger("SendMessageStarted");
            send.Execute();
        });
    }

    private void KeepTexts() => setTexts.Execute(subjectInput.Text, bodyInput.Text);

    private void UpdateUi()
    {
        subjectInput.SetWithoutNotify(draft.GetSubject());
        bodyInput.SetWithoutNotify(draft.GetBody());
        subjectCharactersText.Text = Remaining(MessagesConstants.MAX_SUBJECT_LENGTH, draft.GetSubject());
        bodyCharactersText.Text = Remaining(MessagesConstants.MAX_MESSAGE_LENGTH, draft.GetBody());

        var names = draft.GetRecipients();
        var isForFellowship = draft.GetConversationType() == ConversationType.FELLOWSHIP;
        recipientsText.Text = string.Join(", ", names);
        recipientsHint.SetActive(names.Count == 0);
        groupRecipients.SetActive(!isForFellowship);
        fellowshipRecipients.SetActive(isForFellowship);
        fellowshipName.Text = ownGuild.GetUsersGuild()?.Name ?? "";
        fellowshipToggle.Node.SetActive(ownGuild.IsInGuild);
        fellowshipToggle.SetWithoutNotify(isForFellowship);
        sendButton.SetButtonActive(draft.CanSendMessage());
    }

    [Inject]
    private void Listen(
        MessageDraftModelUpdatedSignal draftUpdated, OwnGuildChangedSignal guildChanged, MessageCreateMessageSentSignal sent,
        MessageCreateMessageFailedSignal failed)
    {
        Subscribe(draftUpdated, UpdateUi);
        Subscribe(guildChanged, UpdateUi);
        Subscribe(sent, () => sendAnimation.SetTrigger("SendMessageReceived"));
        Subscribe(failed, () =>
        {
            sendAnimation.ResetTrigger("SendMessageStarted");
            sendAnimation.SetTrigger("Reset");
        });
    }

    private static string Remaining(int most, string text) => (most - text.Length).ToString(StringFormat.CultureInfo);
}
