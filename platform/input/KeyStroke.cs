namespace Tessary.Platform.Input;

/// <summary>A key press, or a piece of typed text. For text, the key is <see cref="Key.None"/>.</summary>
public readonly record struct KeyStroke(Key Key, KeyModifiers Modifiers = default, bool IsRepeat = false, string? Text = null)
{
    public bool Shift => (Modifiers & KeyModifiers.Shift) != 0;

    public bool Control => (Modifiers & KeyModifiers.Control) != 0;
}
