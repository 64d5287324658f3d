namespace Tessary.Client.Engine.Ui.Dialogs;

/// <summary>Tells the window queue which intro to prefer.</summary>
public interface IEventIntroDialogProvider
{
    /// <summary>The intro of the currency event that is new, else of the active one.</summary>
    DialogBase? EventIntro { get; }
}
