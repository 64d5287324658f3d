namespace Tessary.Client.Game.Social.Notifications;

/// <summary>A row in the list of notifications.</summary>
public abstract class BaseInGameNotificationSlot : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly Image notReadIcon = null!;
    [Wired] private readonly Text description = null!;
    [Wired] private readonly Button mainButton = null!;

    public virtual void SetNotification(IInGameNotification notification)
    {
        notReadIcon.Node.SetActive(!notification.IsRead);
        if (notification.Info is { } info)
            description.Text = info;
        else
            ReportMissingInfo(notification);
    }

    /// <summary>Sets what a click on the row does. If the action is null, the row can't be clicked.</summary>
    protected void SetAction(Action? action)
    {
        mainButton.RemoveAllListeners();
        mainButton.Interactable = action is not null;
        mainButton.Clicked += action;
    }

    private static void ReportMissingInfo(IInGameNotification notification)
    {
        var (key, kind) = notification.InGameNotificationViewType switch
        {
            InGameNotificationViewType.CauldronStateChange => ("UnknownCauldronNotificationInfo", "cauldron"),
            InGameNotificationViewType.SeasonPassAutoCollect => ("UnknownSeasonPassNotificationInfo", "season pass"),
            var other => ("UnknownNotificationInfo", $"{other}"),
        };
        ErrorTracking.RecordException(key, $"No info was found for {kind} notification of type ${notification.Type}");
    }
}

/// <inheritdoc cref="BaseInGameNotificationSlot"/>
public abstract class BaseInGameNotificationSlot<T> : BaseInGameNotificationSlot where T : IInGameNotification
{
    public sealed override void SetNotification(IInGameNotification notification)
    {
        base.SetNotification(notification);
        SetAction(null);
        UpdateData((T)notification);
    }

    protected abstract void UpdateData(T data);
}
