namespace Tessary.Client.Engine.Ui.Dialogs;

/// <summary>Among modal windows, a higher one stays on top.</summary>
public enum DialogPriority
{
    Normal,
    Error,
}
