using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Social.Notifications;

public sealed class InGameNotificationModel(
    InGameNotificationFactory factory, InGameNotificationsUpdatedSignal.Trigger listUpdated,
    InGameNotificationUpdatedSignal.Trigger notificationUpdated)
    : InvalidatableModel, IInGameNotificationModelDataProvider, IInGameNotificationManipulator
{
    private readonly List<IInGameNotification> notifications = [];
    private readonly HashSet<string> hiddenGroups = [];
    private readonly HashSet<string> hiddenTypes = [];

    public List<IInGameNotification> GetFilteredNotifications() =>
        notifications.FindAll(notification => !hiddenTypes.Contains(notification.Type));

    public bool HasActiveFilters() => hiddenGroups.Count > 0;

    public bool IsShown(NotificationFilterGroup group) => !hiddenGroups.Contains(group.Id);

    public void UpdateNotificationsList(List<AbstractNotificationVO> records)
    {
        AncientWonderResearchFinishedNotification.KeepClicksOn(records.Select(record => record.id));
        notifications.Clear();
        notifications.AddRange(
            records.Select(factory.CreateWrapper).OfType<IInGameNotification>().OrderByDescending(each => each.Timestamp));
        listUpdated.Fire();
    }

    public void SetNotificationFilterGroupState(NotificationFilterGroup group, bool isShown)
    {
        if (isShown ? !hiddenGroups.Remove(group.Id) : !hiddenGroups.Add(group.Id))
            return;
        if (isShown)
            hiddenTypes.ExceptWith(group.NotificationTypes);
        else
            hiddenTypes.UnionWith(group.NotificationTypes);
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
        hiddenTypes.Clear();
    }
}
