namespace Tessary.Client.Core.Phones.Notifications;

/// <summary>A kind of notification. Those of a channel without importance are not shown.</summary>
public readonly record struct NotificationChannel(
    string Id, string Name, string Description, NotificationsChannelImportance Importance)
{
    public override string ToString() =>
        $"NotificationsChannel:\nId: {Id}\nName: {Name}\nDescription: {Description}\nImportance: {Importance}";
}
