namespace Tessary.Platform.Input;

/// <summary>The keys that were held while another went down.</summary>
[Flags]
public enum KeyModifiers
{
    None = 0,
    Shift = 1,

    /// <summary>The key of shortcuts such as copy and paste; on macOS also the command key.</summary>
    Control = 2,

    Alt = 4,
}
