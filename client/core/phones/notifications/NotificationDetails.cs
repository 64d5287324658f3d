namespace Tessary.Client.Core.Phones.Notifications;

public enum NotificationsStyle
{
    None = 0,
    BigTextStyle = 2,
}

/// <summary>A local notification to be shown later.</summary>
/// <param name="NotificationId">Scheduling the same id again replaces the earlier notification.</param>
/// <param name="FireTime">Local time, unless the <see cref="DateTime.Kind"/> is UTC.</param>
public sealed record NotificationDetails(int NotificationId, string Title, string Content, DateTime FireTime, string ChannelId)
{
    /// <summary>Custom data, which the <see cref="ReceivedNotification"/> also contains.</summary>
    public Dictionary<string, string> Data { get; init; } = [];

    public string? SmallIcon { get; init; }

    public string? LargeIcon { get; init; }

    /// <summary>Whether the notification is shown even while the player is in the game.</summary>
    public bool ShowInForeground { get; init; }

    public NotificationsStyle NotificationsStyle { get; init; }

    public override string ToString() =>
        $"Notifications Details:\nNotificationId: {NotificationId}\nTitle: {Title}\nContent: {Content}\nFireTime: {FireTime:T}" +
        $"\nData: {string.Join('\n', Data)}\nIcon: {LargeIcon}\nStatusBarIcon: {SmallIcon}" +
        $"\nShowInForeground: {ShowInForeground}\nNotificationsStyle: {NotificationsStyle}";
}
