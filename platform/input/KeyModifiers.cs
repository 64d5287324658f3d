namespace Tessary.Platform.Input;

/// <summary>The modifier keys that were held while another key went down.</summary>
[Flags]
public enum KeyModifiers
{
    None = 0,
    Shift = 1,

    /// <summary>The key for shortcuts such as copy and paste. On macOS, this includes the command key.</summary>
    Control = 2,

    Alt = 4,
}
