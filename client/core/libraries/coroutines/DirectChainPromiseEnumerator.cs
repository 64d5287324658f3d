namespace Tessary.Client.Core.Libraries.Coroutines;

/// <summary>
/// A promise that loses no frame when a nested routine ends: the outer routine continues in the same frame. After
/// <c>maxIterationsInSameFrame</c> nested routines, it waits for the next frame, so that a long chain cannot stall the game.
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
