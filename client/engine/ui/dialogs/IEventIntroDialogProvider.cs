namespace Tessary.Client.Engine.Ui.Dialogs;

/// <summary>Tells the queue of windows which event introduction has priority.</summary>
public interface IEventIntroDialogProvider
{
    /// <summary>The introduction to the current event, or null if there is no event.</summary>
    DialogBase? EventIntro { get; }
}
