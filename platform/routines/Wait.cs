namespace Tessary.Platform.Routines;

/// <summary>
/// An object that a routine can yield in order to wait. The routine goes on when <see cref="IsDone"/> is true, which is checked
/// immediately and then in every frame.
/// </summary>
public abstract class Wait
{
    public abstract bool IsDone { get; }
}
