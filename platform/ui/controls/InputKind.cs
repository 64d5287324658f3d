namespace Tessary.Platform.Ui.Controls;

/// <summary>What the user can type into an input field.</summary>
public enum InputKind
{
    Line,

    /// <summary>Several lines. Enter begins a new line.</summary>
    Paragraphs,

    /// <summary>A whole number, which may be negative.</summary>
    Integer,

    /// <summary>A text that is shown as dots and cannot be copied.</summary>
    Password,
}
