namespace Tessary.World.Features;

internal static class NotificationService
{
    /// <summary>All count as read from now on.</summary>
    public static List<AbstractNotificationVO> GetAllNotifications(Turn turn, RequestNotificationServiceGetAllNotifications _)
    {
        List<AbstractNotificationVO> records = turn.City.Notices.ConvertAll(notice => Notices.Describe(turn, notice));
        foreach (var notice in turn.City.Notices)
            notice.IsRead = true;
        return records;
    }
}
