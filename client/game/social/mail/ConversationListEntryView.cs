using System.Globalization;
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Game.Fellowships.Banners;
using Tessary.Client.Game.Social.Portraits;

namespace Tessary.Client.Game.Social.Mail;

public sealed class ConversationListEntryView : Component
{
    [Wired] private readonly Text subjectText = null!, peekText = null!, authorText = null!, timeText = null!;
    [Wired] private readonly Text participantCountText = null!;
    [Wired] private readonly Node participantCount = null!, pendingResponse = null!, unreadMark = null!;
    [Wired] private readonly Image messageImage = null!, background = null!;
    [Wired] private readonly Button deleteButton = null!, rowButton = null!;
    [Wired] private readonly CanvasGroup canvasGroup = null!;
    [Wired] private readonly float backgroundAlphaRead = 0.7f, backgroundAlphaNormal = 1;
    [Wired] private readonly Color backgroundColorMessage = Color.White, backgroundColorOwnMessage = Color.White;
    [Wired] private readonly Sprite groupPicture = null!;
    [Wired] private readonly GuildBannerMediator fellowshipBanner = null!;
    [Wired] private readonly Node portraitFrame = null!;

    [Inject] private readonly IPortraitAssetProvider portraits = null!;
    [Inject] private readonly ISettings settings = null!;

    public void Setup(IConversation conversation, Action<IConversation> onPressed, Action<IConversation> onDelete)
    {
        var last = conversation.GetLastPost();
        var isOneToOne = conversation.Type == ConversationType.ONE_TO_ONE;
        authorText.Text = (isOneToOne ? conversation.OtherPlayer : last?.Author)?.Name ?? "";
        peekText.Text = ((isOneToOne ? last?.Author.Name + ": " : "") + last?.Post).ReplaceLineEndings(" ");
        subjectText.Text = conversation.Subject;
        timeText.Text = conversation.IsLoading
            ? ""
            : conversation.UpdatedTimestamp.AsLocalDateTime().ToString("g", CultureInfo.CurrentCulture);
        participantCount.SetActive(conversation is { Type: ConversationType.GROUP, IsLoading: false });
        participantCountText.Text = conversation.GetConversationParticipants().Count.ToString(StringFormat.CultureInfo);
        messageImage.Sprite = PictureOf(conversation);
        fellowshipBanner.Node.SetActive(conversation.FellowshipBanner is not null);
        portraitFrame.SetActive(conversation.FellowshipBanner is null);
        if (conversation.FellowshipBanner is { } banner)
            fellowshipBanner.SetGuildBanner(banner, settings);

        var isRead = conversation.Status == MessageStatus.READ;
        canvasGroup.Alpha = isRead ? backgroundAlphaRead : backgroundAlphaNormal;
        background.Color = conversation.IsStartedByThisPlayer ? backgroundColorOwnMessage : backgroundColorMessage;
        unreadMark.SetActive(!isRead && !conversation.IsLoading);
        pendingResponse.SetActive(conversation.IsLoading);

        rowButton.RemoveAllListeners();
        rowButton.Clicked += () => onPressed(conversation);
        deleteButton.RemoveAllListeners();
        deleteButton.Clicked += () => onDelete(conversation);
    }

    private Sprite? PictureOf(IConversation conversation) => conversation.Type switch
    {
        _ when conversation.IsLoading => null,
        ConversationType.SYSTEM => portraits.GetPlayerPortrait(MessagesConstants.UI_PORTRAIT_ID_SUPPORT_SPRITE_NAME),
        ConversationType.ONE_TO_ONE when conversation.OtherPlayer is { Avatar: { Length: > 0 } avatar } =>
            portraits.GetPlayerPortrait(avatar),
        ConversationType.ONE_TO_ONE => portraits.GetUnknownPlayerPortrait(),
        _ => groupPicture,
    };
}
