using Tessary.Client.Core.Communication;

namespace Tessary.Client.Game.Social.Notifications;

/// <summary>Asks for the list anew.</summary>
public sealed class GetNotificationCommand : Command<IRequestCallback>;

/// <summary>Shows or hides a group.</summary>
public sealed class SetNotificationFilterGroupStateCommand : Command<NotificationFilterGroup, bool>;

/// <summary>The list, or what is shown of it, has changed.</summary>
public sealed class InGameNotificationsUpdatedSignal : Signal<InGameNotificationsUpdatedSignal>;

public sealed class InGameNotificationUpdatedSignal : Signal<InGameNotificationUpdatedSignal, IInGameNotification>;
