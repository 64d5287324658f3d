namespace Tessary.Client.Engine.Ui.Dialogs;

/// <summary>
/// An entry of <see cref="DialogConstants"/>: a window, tab content, popup or tooltip. A few entries have the same name, so
/// compare the objects and not their names.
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

    /// <summary>The name of the dialog, and of its template if it has one of its own.</summary>
    public string Name { get; }

    /// <summary>
    /// Modal windows lie on top of each other, and each opening adds a new one. Of the non-modal windows, only the newest is
    /// shown. Opening a non-modal window that is already open shows the same window again.
    /// </summary>
    public bool IsModal { get; }

    /// <summary>Whether this non-modal window hides the open modal ones, except error popups, until it is closed.</summary>
    public bool HidesModal { get; private protected init; }

    public DialogPriority Priority { get; }

    public DialogGroup Group { get; }

    /// <summary>The sorting order of a non-modal window. Modal windows get higher numbers, counted up from here.</summary>
    public int BaseLayer { get; }

    public override string ToString() => $"Name: {Name}, IsModal: {IsModal}, Group: {Group}";
}
