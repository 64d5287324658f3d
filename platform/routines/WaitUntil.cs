namespace Tessary.Platform.Routines;

/// <summary>Waits until the condition holds; not at all if it already does.</summary>
public sealed class WaitUntil(Func<bool> condition) : Wait
{
    public override bool IsDone => condition();
}
