namespace Tessary.Client.Core.Libraries.Coroutines;

/// <summary>
/// A promise whose outer routines go on in the frame in which a nested one ends. So that a long chain cannot stall a frame, it
/// pauses after that many such returns.
/// </summary>
public sealed class DirectChainPromiseEnumerator(IEnumerator routine, Component host, int maxIterationsInSameFrame)
    : PromiseEnumerator(routine, host)
{
    private int iterationsInSameFrame;

    protected override bool WaitsAfterReturn(bool nestedRoutineTookTime)
    {
        if (++iterationsInSameFrame <= maxIterationsInSameFrame)
            return false;
        iterationsInSameFrame = 0;
        return true;
    }
}
