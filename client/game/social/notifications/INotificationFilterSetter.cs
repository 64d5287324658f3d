namespace Tessary.Client.Game.Social.Notifications;

public interface INotificationFilterSetter
{
    void SetNotificationFilterGroups(IEnumerable<NotificationFilterGroup> newGroups);
}
