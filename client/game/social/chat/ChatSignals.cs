namespace Tessary.Client.Game.Social.Chat;

public sealed class ChatConnectionChangedSignal : Signal<ChatConnectionChangedSignal>;

/// <summary>A room has come or gone, the server has confirmed a line, or somebody has another name or portrait.</summary>
public sealed class ChatRoomsUpdatedSignal : Signal<ChatRoomsUpdatedSignal>;

public sealed class ChatNewMessagePushedSignal : Signal<ChatNewMessagePushedSignal, CoreChatMessage>;

/// <summary>The messages of a room are there, or one of them has changed.</summary>
public sealed class ChatRoomHistorySetSignal : Signal<ChatRoomHistorySetSignal>;

public sealed class ChatMarkRoomAsReadSignal : Signal<ChatMarkRoomAsReadSignal, ICoreChatChannel>;

/// <summary>The player has become known to the chat, or has another name or portrait there.</summary>
public sealed class OwnChatPlayerWasChangedSignal : Signal<OwnChatPlayerWasChangedSignal>;
