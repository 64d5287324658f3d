namespace Tessary.World.Features;

internal static class NotificationService
{
    /// <summary>Returns all notices. Marks only seen ones as read: the client also asks while its list is closed.</summary>
    public static List<AbstractNotificationVO> GetAllNotifications(Turn turn, RequestNotificationServiceGetAllNotifications _)
    {
        var records = Notifier.DescribeAll(turn);
        foreach (var notice in turn.City.Notices.SkipLast(turn.City.UnseenNotices))
            notice.IsRead = true;
        return records;
    }
}
