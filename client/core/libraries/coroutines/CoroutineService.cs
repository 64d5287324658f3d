namespace Tessary.Client.Core.Libraries.Coroutines;

/// <summary>
/// Runs coroutines for classes that are not components. See <see cref="Routine"/> for the values that a coroutine can yield.
/// </summary>
public interface ICoroutineService : IDisposable
{
    /// <summary>Starts the coroutine, and runs its first step before returning.</summary>
    Routine StartCoroutine(IEnumerator routine);

    /// <summary>
    /// Runs the coroutine as a <see cref="PromiseEnumerator"/>, which records whether it succeeds. Other coroutines can yield it.
    /// </summary>
    PromiseEnumerator StartCoroutineWithPromise(IEnumerator routine);

    /// <summary>
    /// Like <see cref="StartCoroutineWithPromise"/>, but when a nested coroutine ends at once, the outer coroutine continues in
    /// the same frame.
    /// </summary>
    PromiseEnumerator StartCoroutineWithDirectChainPromise(IEnumerator routine, int maxIterationsInSameFrame = 20);

    /// <summary>Stops a coroutine. The argument is the enumerator that it was started with, or its promise.</summary>
    void StopCoroutine(IEnumerator? routine);

    void StopCoroutine(Routine? handle);

    void StopAllCoroutines();
}

/// <summary>Runs coroutines on this component. They end when its node is deactivated or destroyed.</summary>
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

    /// <summary>Destroys the node, which also ends all coroutines.</summary>
    public void Dispose()
    {
        if (!WasDisposed())
            Node.DestroyNow();
    }

    public bool WasDisposed() => IsDestroyed;
}
