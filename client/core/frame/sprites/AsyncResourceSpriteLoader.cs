namespace Tessary.Client.Core.Frame.Sprites;

/// <summary>
/// Loads sprites for images, but waits while a scene is loading, so that scenes load faster. A new load for an image replaces the
/// previous one.
/// </summary>
public sealed class AsyncResourceSpriteLoader(ICoroutineService coroutineService)
{
    private readonly Dictionary<Image, Routine> runningCoroutines = [];

    /// <summary>Loads the sprite immediately if no scene is loading.</summary>
    public void LoadAndSetResourceAfterSceneLoad(Image image, Func<Sprite?> method)
    {
        StopLoading(image);
        if (coroutineService.StartCoroutine(Load(image, method)) is { IsDone: false } waiting)
            runningCoroutines[image] = waiting;
    }

    public void StopLoading(Image image)
    {
        if (runningCoroutines.Remove(image, out var routine))
            coroutineService.StopCoroutine(routine);
    }

    public void StopLoadingAllImages()
    {
        foreach (var routine in runningCoroutines.Values)
            coroutineService.StopCoroutine(routine);
        runningCoroutines.Clear();
    }

    private IEnumerator Load(Image image, Func<Sprite?> method)
    {
        while (SceneLoadUtil.IsLoadingScene)
            yield return null;
        runningCoroutines.Remove(image);
        var sprite = method();
        image.OrNull()?.Sprite = sprite;
    }
}
