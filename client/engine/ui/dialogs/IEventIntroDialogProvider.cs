namespace Tessary.Client.Engine.Ui.Dialogs;

public interface IEventIntroDialogProvider
{
    /// <summary>The window that introduces the current event, or null if there is no event.</summary>
    DialogBase? EventIntro { get; }
}
