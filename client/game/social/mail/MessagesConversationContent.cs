using System.Globalization;
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Engine.Ui.Lists;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Social.Players;
using Tessary.Client.Game.Social.Portraits;

namespace Tessary.Client.Game.Social.Mail;

/// <summary>Shows the author of a post, and a button to report the post.</summary>
public sealed class MessagesConversationPlayerContext()
    : BaseTooltipWithParam<IMessagePost>(DialogConstants.MessagesConversationPlayerContextTooltip)
{
    protected override void InitContent(TooltipContentMediator? content)
    {
        base.InitContent(content);
        if (content is MessagesConversationPlayerContextMediator mediator)
            mediator.Chosen += () => HideTooltip();
    }
}

/// <summary>Lists all participants of a conversation.</summary>
public sealed class MessagesRecipientInfoTooltip()
    : BaseTooltipWithParam<IConversation>(DialogConstants.MessagesConversationRecipientInfoTooltip);

/// <summary>The posts of one conversation, and a field to answer them.</summary>
public sealed class MessagesConversationContent : AbstractContent<IConversation>
{
    private const int LongestTitle = 34;

    [Wired] private readonly Template otherPost = null!, ownPost = null!;
    [Wired] private readonly ConversationPostView postRuler = null!;
    [Wired] private readonly RecyclerScrollview list = null!;
    [Wired] private readonly InputField answerInput = null!;
    [Wired] private readonly ButtonComponent answerButton = null!;
    [Wired] private readonly Text currentCharactersText = null!, maximumCharactersText = null!;
    [Wired] private readonly Node answerBlocker = null!, answerArea = null!;
    [Wired] private readonly MessagesRecipientInfoMediator participantsLine = null!;
    [Wired] private readonly MessagesRecipientInfoTooltip participantsTooltip = null!;
    [Wired] private readonly MessagesConversationPlayerContext playerContext = null!;
    [Wired] private readonly MessagesConversationPostContextTooltip postContext = null!;

    [Inject] private readonly IOwnPlayerModelDataProvider ownPlayer = null!;
    [Inject] private readonly IPortraitAssetProvider portraits = null!;
    [Inject] private readonly IMessageDraftDataProvider drafts = null!;
    [Inject] private readonly MessagesCacheConversationReplyCommand cacheReply = null!;
    [Inject] private readonly RequestAnswerConversationCommand answer = null!;
    [Inject] private readonly RequestMessageMarkAsReadCommand markAsRead = null!;

    private IConversation? conversation;
    private ConversationPostsViewAdapter? adapter;

    private bool IsWaitingForAnswer
    {
        get;
        set
        {
            field = value;
            answerBlocker.SetActive(value);
            UpdateAnswerButton();
        }
    }

    protected override void UpdateUIWithData(IConversation data)
    {
        conversation = data;

        // Cuts a long title only between two visible characters. An emoji, for example, consists of several `char` values.
        var end = StringInfo.ParseCombiningCharacters(data.Subject).LastOrDefault(start => start <= LongestTitle);
        SetWindowTitle(data.Subject.Length > LongestTitle ? data.Subject[..end] + "…" : data.Subject);

        participantsLine.Setup(data.GetConversationParticipants(), data.FellowshipName);
        participantsTooltip.SetParam(data);
        answerArea.SetActive(data.Type != ConversationType.SYSTEM);

        answerInput.CharacterLimit = MessagesConstants.MAX_MESSAGE_LENGTH;
        answerInput.Text = drafts.GetReplyDraft(data.Id);
        answerInput.ValueChanged += _ => UpdateAnswerButton();
        maximumCharactersText.Text = $" / {MessagesConstants.MAX_MESSAGE_LENGTH}";
        answerButton.OverwriteOnClickListener(SendAnswer);
        IsWaitingForAnswer = false;
        StartRoutine(ShowPosts());
    }

    protected override void OnDestroy()
    {
        if (conversation is not null)
            cacheReply.Execute(conversation, answerInput.Text);
        base.OnDestroy();
    }

    // Waits one frame, because the height of a post depends on the list's width. The width is known only after the first layout.
    private IEnumerator ShowPosts()
    {
        yield return null;
        adapter = new ConversationPostsViewAdapter(
            [otherPost, ownPost], conversation!.Posts, ownPlayer, portraits, postRuler.MeasureHeight,
            (post, view) => playerContext.ShowTooltip(post, view.PortraitNode),
            (post, view) => postContext.ShowTooltipWithinBounds(post, view.MessageNode, list.ViewPort));
        list.SetAdapter(adapter);
        list.SetToEnd();
    }

    // The list stays where it is if the player is reading older posts while somebody else answers.
    private void ShowNewPosts(ConversationPostsViewAdapter posts)
    {
        var isFollowing = list.Node.Require<ScrollView>().IsAtBottom || conversation!.GetLastPost()?.Author.Id == ownPlayer.Id;
        posts.UpdateData(conversation!.Posts);
        if (isFollowing)
            list.SetToEnd();
    }

    private void UpdateAnswerButton()
    {
        currentCharactersText.Text = answerInput.Text.Length.ToString(StringFormat.CultureInfo);
        answerButton.SetButtonActive(!IsWaitingForAnswer && !string.IsNullOrWhiteSpace(answerInput.Text));
    }

    private void SendAnswer()
    {
        IsWaitingForAnswer = true;
        answer.Execute(conversation!, answerInput.Text, () =>
        {
            if (!this.IsAlive())
                return;
            IsWaitingForAnswer = false;
            answerInput.Text = drafts.GetReplyDraft(conversation!.Id);
        });
    }

    [Inject]
    private void Listen(MailboxConversationUpdatedSignal conversationUpdated) => Subscribe(conversationUpdated, (type, id) =>
    {
        if (type != MessagesMailboxType.COMBINED || id != conversation?.Id)
            return;
        if (adapter is not null)
            ShowNewPosts(adapter);
        if (conversation.Status == MessageStatus.NEW)
            markAsRead.Execute(type, conversation);
    });
}
