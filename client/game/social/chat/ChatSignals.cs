namespace Tessary.Client.Game.Social.Chat;

public sealed class ChatConnectionChangedSignal : Signal<ChatConnectionChangedSignal>;

/// <summary>
/// A chat room was added or removed, the server has confirmed a message, or a player's name or portrait has changed.
/// </summary>
public sealed class ChatRoomsUpdatedSignal : Signal<ChatRoomsUpdatedSignal>;

public sealed class ChatNewMessagePushedSignal : Signal<ChatNewMessagePushedSignal, CoreChatMessage>;

/// <summary>The messages of a chat room have been loaded, or one of them has changed.</summary>
public sealed class ChatRoomHistorySetSignal : Signal<ChatRoomHistorySetSignal>;

public sealed class ChatMarkRoomAsReadSignal : Signal<ChatMarkRoomAsReadSignal, ICoreChatChannel>;

/// <summary>The chat has received the player's own name and portrait, or one of them has changed.</summary>
public sealed class OwnChatPlayerWasChangedSignal : Signal<OwnChatPlayerWasChangedSignal>;
