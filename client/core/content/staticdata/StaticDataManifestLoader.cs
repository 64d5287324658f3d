namespace Tessary.Client.Core.Content.StaticData;

public interface IStaticDataManifestLoader
{
    /// <summary>
    /// Starts to load the files of the manifest, one file per frame. Does nothing if the manifest has already been started.
    /// </summary>
    void StartLoading(IStaticDataManifest manifest);

    void StartLoading(IEnumerable<IStaticDataManifest> manifests);

    /// <summary>
    /// Forgets all manifests and loads no further files. Files that are already being loaded are still completed.
    /// </summary>
    void AbortLoading();
}

public sealed class StaticDataManifestLoader(ICoroutineService coroutineService) : IStaticDataManifestLoader
{
    private readonly Dictionary<IStaticDataManifest, Routine> activeDownloads = [];

    public void StartLoading(IStaticDataManifest manifest)
    {
        if (!activeDownloads.ContainsKey(manifest))
            activeDownloads[manifest] = coroutineService.StartCoroutine(StartControllers(manifest));
    }

    public void StartLoading(IEnumerable<IStaticDataManifest> manifests)
    {
        foreach (var manifest in manifests)
            StartLoading(manifest);
    }

    public void AbortLoading()
    {
        foreach (var routine in activeDownloads.Values)
            routine.Stop();
        activeDownloads.Clear();
    }

    private static IEnumerator StartControllers(IStaticDataManifest manifest)
    {
        foreach (var controller in manifest)
        {
            controller.StartLoading(manifest);
            yield return null;
        }
    }
}
