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
