using Tessary.Client.Core.Frame.Pools;
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Core.Libraries.Pools;
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Game.Fellowships;
using Tessary.Client.Game.Hud.SidePanels;
using Tessary.Client.Game.Social.Players;
using Tessary.Client.Game.Social.Portraits;

namespace Tessary.Client.Game.Social.Chat;

/// <summary>A heading between messages of different days, such as "Yesterday".</summary>
public sealed class ChatDividerView : Component
{
    [Wired] private readonly Text titleText = null!;

    public void SetText(string value) => titleText.Text = value;
}

/// <summary>The fellowship's chat in the right side panel.</summary>
public sealed class ChatPanelMediator : AbstractSidePanelContent
{
    private const int LongestLine = 500, DEFAULT_MESSAGE_POOL_SIZE = 10, DEFAULT_DIVIDER_POOL_COUNT = 2;

    [Wired] private readonly Node connectingContent = null!, inputContent = null!, messageContent = null!;
    [Wired] private readonly Template messageTemplate = null!, dividerTemplate = null!;
    [Wired] private readonly InputField inputField = null!;
    [Wired] private readonly SimpleButtonComponent sendButton = null!;
    [Wired] private readonly ScrollView messageScroll = null!;
    [Wired] private readonly Text emptyText = null!;

    [Inject] private readonly IChatModelDataProvider chat = null!;
    [Inject] private readonly IOwnPlayerModelDataProvider ownPlayer = null!;
    [Inject] private readonly IPortraitAssetProvider portraits = null!;
    [Inject] private readonly ISettings settings = null!;
    [Inject] private readonly CoreChatSendMessageCommand send = null!;
    [Inject] private readonly CoreChatMarkAsReadCommand markAsRead = null!;

    private readonly SceneNodePool messagePool = new(ObjectPoolType.AutoExpand), dividerPool = new(ObjectPoolType.AutoExpand);
    private readonly List<Node> shownMessages = [], shownDividers = [];

    /// <summary>Whether the chat keeps its end in view. False while the player has scrolled up to read older messages.</summary>
    private bool followsEnd = true;

    private (float Messages, float View) heights;

    public override string Title => this._("MOBILE_138|Fellowship Chat");

    public override void OnWillExpand(SidePanelContentId contentId)
    {
        base.OnWillExpand(contentId);
        ScrollToEnd();
        MarkAsRead(chat.GetGuildChatRoom());
    }

    protected override void OnStart()
    {
        inputField.CharacterLimit = LongestLine;
        inputField.Submitted += _ => Send();
        sendButton.AddOnClickListener(Send);
        messageScroll.ValueChanged += _ => OnMoved();
        UpdateView();
    }

    protected override void OnDestroy()
    {
        messagePool.Destroy();
        dividerPool.Destroy();
        base.OnDestroy();
    }

    protected override void ClearIndicators() =>
        HandleMediator?.SetImageActiveState(SidePanelHandleMediator.HandleImageType.Changes, false);

    private void MarkAsRead(ICoreChatChannel? room)
    {
        if (room is { HasUnreadMessages: true })
            markAsRead.Execute(room.ChannelName);
    }

    private void Send()
    {
        // Keeps the focus in the field, because the player may want to write another message.
        inputField.Select();
        if (inputField.Text.Trim() is not { Length: > 0 } text)
            return;
        if (chat.GetGuildChatRoom() is { } room)
            send.Execute(text, room.ChannelName);
        inputField.Text = "";
        ScrollToEnd();
    }

    private void UpdateView()
    {
        var room = chat.GetGuildChatRoom();
        connectingContent.SetActive(room is null);
        inputContent.SetActive(room is not null);
        emptyText.Node.SetActive(room is { History.Count: 0 });
        ShowMessages(room?.History ?? []);
        if (IsExpanded)
            MarkAsRead(room);
        else if (room is { HasUnreadMessages: true })
            HandleMediator?.SetImageActiveState(SidePanelHandleMediator.HandleImageType.Changes, true);
    }

    private void ShowMessages(IReadOnlyList<CoreChatMessage> history)
    {
        Return(shownMessages, messagePool);
        Return(shownDividers, dividerPool);
        var today = GameClock.UtcNow.AsLocalDateTime().Date;
        string? lastTitle = null;
        foreach (var message in history)
        {
            if (chat.GetPlayer((int)message.SenderId) is not { } sender)
            {
                ErrorTracking.RecordException(
                    "NoPlayerFoundForId", $"Skipping message. Could not find a player for sender id {message.SenderId}");
                continue;
            }

            var day = DateTime.UnixEpoch.AddSeconds(message.Timestamp).AsLocalDateTime().Date;
            var title = day < today.AddDays(-1) ? this._("MOBILE_140|Older") : day < today ? this._("MOBILE_140|Yesterday")
                : lastTitle is null ? null : this._("MOBILE_140|Today");
            if (title is not null && title != lastTitle)
                Place(dividerPool, shownDividers).Require<ChatDividerView>().SetText(title);
            lastTitle = title;
            var view = Place(messagePool, shownMessages).Require<ChatMessageView>();
            view.SetData(message.Text, sender.Name ?? "", ColorOf(message));
            view.SetPortrait(portraits.GetPlayerPortrait(sender.Avatar));
        }

        foreach (var idle in messagePool.AllObjects.Concat(dividerPool.AllObjects))
            idle.SetActive(false);
    }

    // The pool is a stack, so returning the last view first keeps the views in order.
    private static void Return(List<Node> shown, SceneNodePool pool)
    {
        for (var i = shown.Count - 1; i >= 0; i--)
            pool.AddObject(shown[i]);
        shown.Clear();
    }

    private Node Place(SceneNodePool pool, List<Node> shown)
    {
        var node = pool.GetObject()!;
        if (shownMessages.Count + shownDividers.Count is var place && node.SiblingIndex != place)
            node.SiblingIndex = place;
        node.SetActive(true);
        shown.Add(node);
        return node;
    }

    private Color ColorOf(CoreChatMessage message)
    {
        var colors = settings.GetFontColors();
        return (chat.IsOutboundMessage(message) ? colors?.ChatOutboundMessage
            : message.SenderId == ownPlayer.Id ? colors?.ChatOwnMessage : colors?.ChatOtherMessage) ?? Color.Black;
    }

    private void ScrollToEnd()
    {
        followsEnd = true;
        messageScroll.VerticalNormalizedPosition = 0;
    }

    /// <summary>Called when the player has scrolled, and when new messages or the panel have changed a height.</summary>
    private void OnMoved()
    {
        var before = heights;
        heights = (messageScroll.Content.Size.Y, messageScroll.Viewport.Size.Y);
        if (heights == before)
            followsEnd = messageScroll.IsAtBottom;
        else if (followsEnd)
            ScrollToEnd();
    }

    [Inject]
    private void Listen(
        OwnGuildChangedSignal guildChanged, ChatRoomsUpdatedSignal roomsUpdated, ChatNewMessagePushedSignal messagePushed,
        ChatRoomHistorySetSignal historySet, ChatConnectionChangedSignal connectionChanged,
        OwnChatPlayerWasChangedSignal ownPlayerChanged)
    {
        void Follow()
        {
            if (messageContent.IsAlive())
                UpdateView();
        }

        messagePool.FactoryMethod = () => messageTemplate.Instantiate(messageContent);
        dividerPool.FactoryMethod = () => dividerTemplate.Instantiate(messageContent);
        messagePool.Initialize(DEFAULT_MESSAGE_POOL_SIZE);
        dividerPool.Initialize(DEFAULT_DIVIDER_POOL_COUNT);
        Subscribe(guildChanged, Follow);
        Subscribe(roomsUpdated, Follow);
        Subscribe(messagePushed, _ => Follow());
        Subscribe(historySet, Follow);
        Subscribe(connectionChanged, Follow);
        Subscribe(ownPlayerChanged, Follow);
    }
}
