namespace Tessary.Client.Engine.Ui.Images;

/// <summary>
/// Receives the picture for one request. Each request has its own object, so that a late answer cannot replace a newer picture.
/// </summary>
public sealed class ResultWaiter
{
    public Sprite? LoadedImage { get; private set; }

    public void SetImage(Sprite? sprite) => LoadedImage = sprite;
}

/// <summary>Shows a default picture until the requested picture has been loaded.</summary>
public abstract class AsyncImage<TImageKey> : Component
{
    [Wired] private readonly Sprite? defaultImage;
    [Wired] private readonly Image imageView = null!;

    private ICoroutineService routineService = null!;
    private Routine? runningRoutine;

    /// <summary>Loads a picture and shows it. Cancels the previous request.</summary>
    public void StartLoadingImage(TImageKey imageKey)
    {
        runningRoutine?.Stop();
        runningRoutine = routineService.StartCoroutine(Load(imageKey));
    }

    /// <summary>Loads the picture and passes it to the callback, either immediately or later.</summary>
    protected abstract void LoadImage(TImageKey imageKey, Action<Sprite?> resultCallback);

    protected override void OnStart() => imageView.Sprite ??= defaultImage;

    protected override void OnDestroy() => runningRoutine?.Stop();

    [Inject]
    private void Initalize(ICoroutineService routines) => routineService = routines;

    private IEnumerator Load(TImageKey imageKey)
    {
        imageView.Sprite = defaultImage;
        var waiter = new ResultWaiter();
        LoadImage(imageKey, waiter.SetImage);
        while (waiter.LoadedImage is null)
            yield return null;
        imageView.Sprite = waiter.LoadedImage;
    }
}
