namespace Tessary.Client.Game.Social.Notifications;

public interface INotificationFilterDataProvider
{
    /// <summary>Those that the player has come to need.</summary>
    List<NotificationFilterGroup> GetNotificationFilterGroups();
}
