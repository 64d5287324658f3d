using Tessary.Api.Records;

namespace Tessary.Client.Game.Social.Notifications;

public interface IInGameNotificationManipulator
{
    void UpdateNotificationsList(List<AbstractNotificationVO> records);

    void SetNotificationFilterGroupState(NotificationFilterGroup group, bool isShown);

    /// <summary>Changes the state of all notifications about help from the given player.</summary>
    void UpdateNotificationHelpState(int otherPlayerId, NHInGameNotificationHelpState state);
}

public interface IInGameNotificationModelDataProvider
{
    /// <summary>Returns the notifications, newest first, without those in groups that the player has hidden.</summary>
    List<IInGameNotification> GetFilteredNotifications();

    bool HasActiveFilters();

    bool IsShown(NotificationFilterGroup group);
}

public sealed class InGameNotificationModel(
    InGameNotificationFactory factory, InGameNotificationsUpdatedSignal.Trigger listUpdated,
    InGameNotificationUpdatedSignal.Trigger notificationUpdated)
    : InvalidatableModel, IInGameNotificationModelDataProvider, IInGameNotificationManipulator
{
    private readonly List<IInGameNotification> notifications = [];
    private readonly Dictionary<string, NotificationFilterGroup> hiddenGroups = [];

    public List<IInGameNotification> GetFilteredNotifications() =>
        notifications.FindAll(
            notification => !hiddenGroups.Values.Any(group => group.NotificationTypes.Contains(notification.Type)));

    public bool HasActiveFilters() => hiddenGroups.Count > 0;

    public bool IsShown(NotificationFilterGroup group) => !hiddenGroups.ContainsKey(group.Id);

    public void UpdateNotificationsList(List<AbstractNotificationVO> records)
    {
        AncientWonderResearchFinishedNotification.KeepClicksOn(records.Select(record => record.id));
        notifications.Clear();
        notifications.AddRange(
            records.Select(factory.CreateWrapper).OfType<IInGameNotification>().OrderByDescending(each => each.Timestamp)
                .ThenByDescending(each => each.Id));
        listUpdated.Fire();
    }

    public void SetNotificationFilterGroupState(NotificationFilterGroup group, bool isShown)
    {
        if (isShown ? hiddenGroups.Remove(group.Id) : hiddenGroups.TryAdd(group.Id, group))
            listUpdated.Fire();
    }

    public void UpdateNotificationHelpState(int otherPlayerId, NHInGameNotificationHelpState state)
    {
        foreach (var help in notifications.OfType<NHInGameNotification>().Where(each => each.OtherPlayer.Id == otherPlayerId))
        {
            help.HelpState = state;
            notificationUpdated.Fire(help);
        }
    }

    public override void Invalidate()
    {
        notifications.Clear();
        hiddenGroups.Clear();
    }
}
