namespace Tessary.Client.Core.Libraries.Coroutines;

/// <summary>Runs routines for code that is no component. See <see cref="Routine"/> for what they may yield.</summary>
public interface ICoroutineService : IDisposable
{
    /// <summary>Runs the first step before returning.</summary>
    Routine StartCoroutine(IEnumerator routine);

    /// <summary>Runs the routine as a <see cref="PromiseEnumerator"/>, which records its outcome and can be yielded.</summary>
    PromiseEnumerator StartCoroutineWithPromise(IEnumerator routine);

    /// <summary>Runs the routine as a <see cref="DirectChainPromiseEnumerator"/>.</summary>
    PromiseEnumerator StartCoroutineWithDirectChainPromise(IEnumerator routine, int maxIterationsInSameFrame = 20);

    /// <summary>Stops what was started with that enumerator, or that promise.</summary>
    void StopCoroutine(IEnumerator? routine);

    void StopCoroutine(Routine? handle);

    void StopAllCoroutines();
}

/// <summary>Runs routines on itself: they end when its node is deactivated or destroyed.</summary>
public class CoroutineService : Component, ICoroutineService
{
    public Routine StartCoroutine(IEnumerator routine) => StartRoutine(routine);

    public PromiseEnumerator StartCoroutineWithPromise(IEnumerator routine) => new PromiseEnumerator(routine, this).Start();

    public PromiseEnumerator StartCoroutineWithDirectChainPromise(IEnumerator routine, int maxIterationsInSameFrame = 20) =>
        new DirectChainPromiseEnumerator(routine, this, maxIterationsInSameFrame).Start();

    public void StopCoroutine(IEnumerator? routine)
    {
        if (routine is PromiseEnumerator promise)
            promise.Stop();
        else if (routine is not null)
            StopRoutine(routine);
    }

    public void StopCoroutine(Routine? handle) => handle?.Stop();

    public void StopAllCoroutines() => StopAllRoutines();

    /// <summary>Destroys the node, and with it every routine.</summary>
    public void Dispose()
    {
        if (!WasDisposed())
            Node.DestroyNow();
    }

    public bool WasDisposed() => IsDestroyed;
}
