namespace Tessary.Platform.Routines;

/// <summary>Waits until the frame is laid out and drawn.</summary>
public sealed class WaitForEndOfFrame
{
    private WaitForEndOfFrame()
    {
    }

    public static WaitForEndOfFrame Instance { get; } = new();
}
