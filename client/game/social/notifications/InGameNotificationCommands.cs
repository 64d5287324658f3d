using Tessary.Client.Core.Communication;

namespace Tessary.Client.Game.Social.Notifications;

/// <summary>Requests the list of notifications from the server.</summary>
public sealed class GetNotificationCommand : Command<IRequestCallback>;

/// <summary>Shows or hides a group of notifications.</summary>
public sealed class SetNotificationFilterGroupStateCommand : Command<NotificationFilterGroup, bool>;

/// <summary>The list of notifications has changed, or the player has shown or hidden a group of notifications.</summary>
public sealed class InGameNotificationsUpdatedSignal : Signal<InGameNotificationsUpdatedSignal>;

public sealed class InGameNotificationUpdatedSignal : Signal<InGameNotificationUpdatedSignal, IInGameNotification>;
