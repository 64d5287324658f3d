namespace Tessary.Platform.Ui.Controls;

/// <summary>What an input field takes.</summary>
public enum InputKind
{
    Line,

    /// <summary>Enter begins a new line.</summary>
    Paragraphs,

    /// <summary>Digits after an optional minus.</summary>
    Integer,

    /// <summary>Shown as dots, and never copied to the clipboard.</summary>
    Password,
}
