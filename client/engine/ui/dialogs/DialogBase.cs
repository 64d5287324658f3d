namespace Tessary.Client.Engine.Ui.Dialogs;

/// <summary>
/// An entry of <see cref="DialogConstants"/>: a window, tab content, popup or tooltip. Entries are compared as objects; a few
/// share their name.
/// </summary>
public abstract class DialogBase
{
    private protected const int WindowLayer = 4100, PopupLayer = 6000;

    private protected DialogBase(string name, DialogPriority priority, bool isModal, int baseLayer, DialogGroup group)
    {
        Name = name;
        Priority = priority;
        IsModal = isModal;
        BaseLayer = baseLayer;
        Group = group;
        DialogConstants.AddDialog(name, this);
    }

    /// <summary>Also the name of its template.</summary>
    public string Name { get; }

    /// <summary>
    /// Modal windows are stacked, and each opening adds a new one. Of the other windows only the newest is shown, and an open one
    /// is reused.
    /// </summary>
    public bool IsModal { get; }

    /// <summary>Whether this non-modal window hides the open modal ones until it is closed.</summary>
    public bool HidesModal { get; private protected init; }

    public DialogPriority Priority { get; }

    public DialogGroup Group { get; }

    /// <summary>Where its canvas's sorting order begins.</summary>
    public int BaseLayer { get; }

    public override string ToString() => $"Name: {Name}, IsModal: {IsModal}, Group: {Group}";
}
