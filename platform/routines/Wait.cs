namespace Tessary.Platform.Routines;

/// <summary>Something a routine can yield to wait for. It is asked at once and then every frame.</summary>
public abstract class Wait
{
    public abstract bool IsDone { get; }
}
