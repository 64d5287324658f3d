/*
 * Holds scheduled notifications in memory and shows them when their time comes. Initialize stores
 * the receiver and starts the routine ShowWhenDue, which checks the head of the list each time it
 * resumes. The list is sorted by fire time in UTC and has at most one entry for each id. Channels
 * are consulted only when a notification is due, so a change to a channel also affects
 * notifications that are already scheduled.
 */
namespace Tessary.Client.Core.Phones.Notifications;

/// <summary>
/// Shows local notifications on the desktop while the game is running. A desktop has no push service, so the initialisation fails
/// if remote notifications are requested. Even then, local notifications work.
/// </summary>
public sealed class NativeWrapperDesktop : INativeWrapper
{
    private readonly Dictionary<string, NotificationChannel> channels = [];
    private readonly List<NotificationDetails> scheduled = [];
    private NotificationsReceiver? receiver;

    public void Initialize(NotificationsConfiguration configuration, NotificationsReceiver receiver)
    {
        this.receiver = receiver;
        // Started before the type is checked, because local notifications need the routine
        // whichever result is reported.
        receiver.StartRoutine(ShowWhenDue(receiver.Stage));
        if (configuration.Type == NotificationsType.LocalOnly)
        {
            receiver.OnInitializationSuccessful();
        }
        else if (configuration.Type == NotificationsType.LocalAndRemote)
        {
            receiver.Engine_OnInitializationFailed(new NotificationsError(
                NotificationsErrorCode.FailedToCommunicateWithNative,
                "Notifications plugin not found: a desktop has no push service."));
        }
    }

    public string? GetDeviceToken() => "";

    public void AddChannel(NotificationChannel channel)
    {
        // Finds the first missing field only: a channel with neither name nor description is
        // logged for its name.
        var missing = string.IsNullOrEmpty(channel.Id) ? "Id"
            : string.IsNullOrEmpty(channel.Name) ? "Name"
            : string.IsNullOrEmpty(channel.Description) ? "Description"
            : null;
        if (missing is null)
            channels[channel.Id] = channel;
        else
            CoreLogger.Error(
                NotificationsLogger.Notifications_Engine, $"Channel.{missing} is null or empty, Channel will not be added!");
    }

    public void RemoveChannel(string channelId) => channels.Remove(channelId);

    public void ScheduleLocalNotification(NotificationDetails details)
    {
        // Scheduling an id again replaces its entry. If id 7 is set for 10:00 and then for 12:00,
        // only 12:00 remains.
        CancelScheduledLocalNotification(details.NotificationId);
        // Converted because ShowWhenDue compares the time with GameClock.UtcNow.
        scheduled.Add(details with { FireTime = details.FireTime.ToUniversalTime() });
        // ShowWhenDue looks only at the first entry, so in an unsorted list a later notification
        // could hold back one that is due.
        scheduled.Sort((a, b) => a.FireTime.CompareTo(b.FireTime));
    }

    public void CancelScheduledLocalNotification(int notificationId) =>
        scheduled.RemoveAll(each => each.NotificationId == notificationId);

    public void CancelAllScheduledLocalNotifications() => scheduled.Clear();

    private IEnumerator ShowWhenDue(Stage stage)
    {
        while (true)
        {
            yield return null;
            // An empty list does not match the pattern. Each pass handles one notification at
            // most, so three that are due together take three passes.
            if (scheduled is not [var next, ..] || next.FireTime > GameClock.UtcNow)
                continue;
            // Removed before the receiver is told, so its handlers can schedule or cancel without
            // meeting this entry again.
            scheduled.RemoveAt(0);
            // Only a registered channel can mute. A notification with an unknown channel id is
            // treated as not muted.
            var isMuted = channels.TryGetValue(next.ChannelId, out var channel)
                && channel.Importance == NotificationsChannelImportance.None;
            if (!isMuted && (stage.IsPaused || next.ShowInForeground))
                stage.Get<HostDevice>().Notify(next.Title, next.Content);
            // The receiver is told even if nothing was shown, be it for a muted channel or because
            // the game is in the foreground.
            receiver?.Engine_OnNotificationReceived(new ReceivedNotification(next.Title, next.Content, next.Data));
        }
    }
}
