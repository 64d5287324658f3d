namespace Tessary.Client.Core.Phones.Notifications;

/// <summary>A kind of notification. If its importance is <c>None</c>, its notifications are not shown.</summary>
public readonly record struct NotificationChannel(
    string Id, string Name, string Description, NotificationsChannelImportance Importance)
{
    public override string ToString() =>
        $"NotificationsChannel:\nId: {Id}\nName: {Name}\nDescription: {Description}\nImportance: {Importance}";
}
