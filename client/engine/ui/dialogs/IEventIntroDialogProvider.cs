namespace Tessary.Client.Engine.Ui.Dialogs;

/// <summary>Names the window that introduces the current event. The queue of windows opens that window early.</summary>
public interface IEventIntroDialogProvider
{
    /// <summary>The introduction to the current event, or null if there is no event.</summary>
    DialogBase? EventIntro { get; }
}
