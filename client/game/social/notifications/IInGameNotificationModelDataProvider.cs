namespace Tessary.Client.Game.Social.Notifications;

public interface IInGameNotificationModelDataProvider
{
    /// <summary>The newest first, without those of groups that are switched off.</summary>
    List<IInGameNotification> GetFilteredNotifications();

    bool HasActiveFilters();

    bool IsShown(NotificationFilterGroup group);
}
