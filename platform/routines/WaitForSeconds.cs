namespace Tessary.Platform.Routines;

/// <summary>
/// Waits that much frame time from the yield, and at least one frame. One instance can be yielded again and again.
/// </summary>
public sealed class WaitForSeconds(float seconds)
{
    public float Seconds => seconds;
}
