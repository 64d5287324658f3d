using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Game.Hud.SidePanels;
using Tessary.Client.Game.Model.Players;
using Tessary.Client.Game.Social.Portraits;

namespace Tessary.Client.Game.Social.Chat;

/// <summary>The fellowship's chat in the right side panel.</summary>
public sealed class ChatPanelMediator : AbstractSidePanelContent
{
    private const int LongestLine = 500;

    [Wired] private readonly Node connectingContent = null!, inputContent = null!, messageContent = null!;
    [Wired] private readonly Template messageTemplate = null!;
    [Wired] private readonly InputField inputField = null!;
    [Wired] private readonly SimpleButtonComponent sendButton = null!;
    [Wired] private readonly ScrollView messageScroll = null!;
    [Wired] private readonly Text emptyText = null!;

    [Inject] private readonly IChatDataProvider chat = null!;
    [Inject] private readonly IOwnPlayerModelDataProvider ownPlayer = null!;
    [Inject] private readonly IPortraitAssetProvider portraits = null!;
    [Inject] private readonly ISettings settings = null!;
    [Inject] private readonly ChatSendMessageCommand send = null!;
    [Inject] private readonly ChatMarkAsReadCommand markAsRead = null!;

    private readonly List<ChatMessageView> views = [];

    public override string Title => this._("MOBILE_138|Fellowship Chat");

    public override void OnWillExpand(SidePanelContentId contentId)
    {
        base.OnWillExpand(contentId);
        markAsRead.Execute();
        StartRoutine(ScrollToEnd());
    }

    protected override void OnStart()
    {
        inputField.CharacterLimit = LongestLine;
        inputField.Submitted += _ => Send();
        sendButton.AddOnClickListener(Send);
        UpdateView();
    }

    protected override void ClearIndicators() =>
        HandleMediator?.SetImageActiveState(SidePanelHandleMediator.HandleImageType.Changes, false);

    private void Send()
    {
        if (inputField.Text.Trim() is not { Length: > 0 } text)
            return;
        send.Execute(text);
        inputField.Text = "";
    }

    private void UpdateView()
    {
        connectingContent.SetActive(!chat.IsConnected);
        inputContent.SetActive(chat.IsConnected);
        emptyText.Node.SetActive(chat.IsConnected && chat.GetMessages().Count == 0);
        if (!chat.IsConnected)
            return;
        ShowMessages();
        if (IsExpanded)
        {
            markAsRead.Execute();
            StartRoutine(ScrollToEnd());
        }
        else
        {
            HandleMediator?.SetImageActiveState(SidePanelHandleMediator.HandleImageType.Changes, chat.HasUnreadMessages);
        }
    }

    private void ShowMessages()
    {
        var (shown, lastTitle) = (0, (string?)null);
        var today = Stage.Time.Clock.GetUtcNow().UtcDateTime.AsLocalDateTime().Date;
        foreach (var message in chat.GetMessages())
        {
            if (chat.GetPlayer(message.SenderId) is not { } sender)
            {
                ErrorTracking.RecordException(
                    "NoPlayerFoundForId", $"Skipping message. Could not find a player for sender id {message.SenderId}");
                continue;
            }

            var day = message.SentAt.AsLocalDateTime().Date;
            var title = day < today.AddDays(-1) ? this._("MOBILE_140|Older") : day < today ? this._("MOBILE_140|Yesterday") : null;
            if (shown == views.Count)
                views.Add(messageTemplate.Instantiate(messageContent).Require<ChatMessageView>());
            views[shown].Node.SetActive(true);
            views[shown++].SetData(
                message.Text, sender.Name ?? "", ColorOf(message), portraits.GetPlayerPortrait(sender.Avatar),
                title == lastTitle ? null : title);
            lastTitle = title;
        }

        for (; shown < views.Count; shown++)
            views[shown].Node.SetActive(false);
    }

    private Color ColorOf(ChatMessage message)
    {
        var colors = settings.GetFontColors();
        return (message.IsOutbound ? colors?.ChatOutboundMessage
            : message.SenderId == ownPlayer.Id ? colors?.ChatOwnMessage : colors?.ChatOtherMessage) ?? Color.Black;
    }

    // The height of the lines is known after the next layout.
    private IEnumerator ScrollToEnd()
    {
        yield return null;
        messageScroll.VerticalNormalizedPosition = 0;
    }

    [Inject]
    private void Listen(ChatUpdatedSignal chatUpdated) => Subscribe(chatUpdated, () =>
    {
        if (messageContent.IsAlive())
            UpdateView();
    });
}
