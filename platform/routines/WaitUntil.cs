namespace Tessary.Platform.Routines;

/// <summary>Waits until the condition is true. If it is true already, the routine goes on immediately.</summary>
public sealed class WaitUntil(Func<bool> condition) : Wait
{
    public override bool IsDone => condition();
}
