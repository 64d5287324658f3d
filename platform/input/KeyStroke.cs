namespace Tessary.Platform.Input;

/// <summary>A key that went down or repeated, or else, with <see cref="Key.None"/>, a piece of typed text.</summary>
public readonly record struct KeyStroke(Key Key, KeyModifiers Modifiers = default, bool IsRepeat = false, string? Text = null)
{
    public bool Shift => (Modifiers & KeyModifiers.Shift) != 0;

    public bool Control => (Modifiers & KeyModifiers.Control) != 0;
}
