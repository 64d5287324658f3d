namespace Tessary.Client.Engine.Ui.Images;

/// <summary>Holds the answer to one request for a picture, so that a late answer to an earlier one goes nowhere.</summary>
public sealed class ResultWaiter
{
    public Sprite? LoadedImage { get; private set; }

    public void SetImage(Sprite? sprite) => LoadedImage = sprite;
}

/// <summary>Shows a default picture until the one for a key has been loaded.</summary>
public abstract class AsyncImage<TImageKey> : Component
{
    [Wired] private readonly Sprite? defaultImage;
    [Wired] private readonly Image imageView = null!;

    private ICoroutineService routineService = null!;
    private Routine? runningRoutine;

    /// <summary>Gives up the picture asked for before. A picture that is already loaded shows before this returns.</summary>
    public void StartLoadingImage(TImageKey imageKey)
    {
        runningRoutine?.Stop();
        runningRoutine = routineService.StartCoroutine(Load(imageKey));
    }

    /// <summary>Calls back at once or later.</summary>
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
