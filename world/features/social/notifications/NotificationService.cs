namespace Tessary.World.Features;

internal static class NotificationService
{
    /// <summary>Returns all notices, and marks them as read.</summary>
    public static List<AbstractNotificationVO> GetAllNotifications(Turn turn, RequestNotificationServiceGetAllNotifications _)
    {
        var records = Notifier.DescribeAll(turn);
        foreach (var notice in turn.City.Notices)
            notice.IsRead = true;
        return records;
    }
}
