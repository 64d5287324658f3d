namespace Tessary.Platform.Routines;

/// <summary>Waits this many seconds, but at least until the next frame. One instance can be yielded again and again.</summary>
public sealed class WaitForSeconds(float seconds)
{
    public float Seconds => seconds;
}
