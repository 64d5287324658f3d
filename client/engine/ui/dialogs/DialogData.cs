namespace Tessary.Client.Engine.Ui.Dialogs;

/// <summary>Marks windows that <see cref="CloseDialogGroupCommand"/> closes together.</summary>
public enum DialogCloseGroup
{
    SPIRE_DIPLOMACY,
    SPIRE_ENCOUNTER,
    BUILDING_UPGRADE,
    CAULDRON_TROPHY_GOBLET,
    UNFINISHED_BUSINESS,
}

/// <summary>
/// Marks window parameters that bring the player news, such as a reward. If the window is already open with other news, the new
/// request waits in the queue.
/// </summary>
public interface IAnnouncement;

/// <summary>A request to open a window.</summary>
public class DialogData(
    DialogBase dialog, object? dialogParams = null, DialogBase? contentToShow = null, DialogCloseGroup? closeGroup = null,
    Func<bool>? arePrerequisitesMet = null)
{
    public DialogBase Dialog => dialog;

    public object? DialogParams => dialogParams;

    /// <summary>The content of the tab to show first.</summary>
    public DialogBase? ContentToShow => contentToShow;

    public DialogCloseGroup? CloseGroup => closeGroup;

    /// <summary>Whether a queued request may open now.</summary>
    public Func<bool> ArePrerequisitesMet { get; } = arePrerequisitesMet ?? (static () => true);

    /// <summary>
    /// A text for the error log. Names only the type of the parameter, because the parameter may contain a player's message or
    /// address.
    /// </summary>
    internal string Description => Dialog?.Name
        + (ContentToShow is null ? "" : $" content {ContentToShow}")
        + (DialogParams is null ? "" : $" params: {DialogParams.GetType().Name}");
}
