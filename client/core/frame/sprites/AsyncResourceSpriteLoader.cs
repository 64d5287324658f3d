namespace Tessary.Client.Core.Frame.Sprites;

/// <summary>
/// Gives images their sprites once no scene is loading, so that the two do not compete. An image has one load at most.
/// </summary>
public sealed class AsyncResourceSpriteLoader(ICoroutineService coroutineService)
{
    private readonly Dictionary<Image, Routine> runningCoroutines = [];

    /// <summary>At once, if no scene is loading now.</summary>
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
