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
            ErrorTracking.RecordException(
                "UnknownNotificationInfo",
                $"No info was found for {notification.InGameNotificationViewType} notification of type {notification.Type}");
    }

    /// <summary>Sets what a click on the row does. If the action is null, the row can't be clicked.</summary>
    protected void SetAction(Action? action)
    {
        mainButton.RemoveAllListeners();
        mainButton.Interactable = action is not null;
        mainButton.Clicked += action;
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
