namespace Tessary.Client.Engine.Ui.Dialogs;

/// <summary>Modal windows with a higher priority stay above those with a lower one.</summary>
public enum DialogPriority
{
    Normal,
    Error,
}

/// <summary>A window, tab content, popup or tooltip that is opened without a parameter.</summary>
public sealed class Dialog : DialogBase
{
    private Dialog(string name, DialogPriority priority, bool isModal, int baseLayer, DialogGroup group)
        : base(name, priority, isModal, baseLayer, group)
    {
    }

    internal static Dialog CreateModal(
        string name, DialogGroup group = DialogGroup.NONE, int baseLayer = PopupLayer,
        DialogPriority priority = DialogPriority.Normal) =>
        new(name, priority, true, baseLayer, group);

    internal static Dialog CreateNonModal(string name, DialogGroup group = DialogGroup.NONE, int baseLayer = WindowLayer) =>
        new(name, DialogPriority.Normal, false, baseLayer, group);
}

/// <summary>A window, tab content, popup or tooltip that is opened with a parameter of type <typeparamref name="T"/>.</summary>
public sealed class Dialog<T> : DialogBase
{
    private Dialog(string name, DialogPriority priority, bool isModal, int baseLayer, DialogGroup group)
        : base(name, priority, isModal, baseLayer, group)
    {
    }

    internal static Dialog<T> CreateModal(
        string name, DialogGroup group = DialogGroup.NONE, int baseLayer = PopupLayer,
        DialogPriority priority = DialogPriority.Normal) =>
        new(name, priority, true, baseLayer, group);

    internal static Dialog<T> CreateNonModal(
        string name, DialogGroup group = DialogGroup.NONE, int baseLayer = WindowLayer, bool hidesModal = false) =>
        new(name, DialogPriority.Normal, false, baseLayer, group) { HidesModal = hidesModal };
}
