namespace Tessary.Client.Core.Frame.Entry;

/// <summary>
/// Moves the downloads of an older version to their current folders. Then loads the main scene, even if a move has failed.
/// </summary>
public sealed class UpgradeGameManager : Component
{
    private const int FRAMES_UNTIL_CANVAS_HAS_RENDERED = 10;

    private static IEnumerable<(string Old, string New)> DueMoves =>
        new (string Old, string New)[]
            { (DataFolders.OldAssets, DataFolders.Assets), (DataFolders.OldStaticData, DataFolders.StaticData) }
            .Where(move => IsUpgradeDirectoryRequired(move.New, move.Old));

    public static bool IsUpgradeRequired() => DueMoves.Any();

    protected override void OnWake()
    {
        if (IsUpgradeRequired())
            StartRoutine(UpgradeRoutine());
        else
            LoadMainScene();
    }

    private static bool IsUpgradeDirectoryRequired(string newPath, string oldPath) =>
        Path.GetFullPath(newPath) != Path.GetFullPath(oldPath) && Directory.Exists(oldPath);

    private static IEnumerator UpgradeRoutine()
    {
        // Moving files blocks the main thread, so the upgrade screen is drawn first.
        for (var frame = 0; frame < FRAMES_UNTIL_CANVAS_HAS_RENDERED; frame++)
            yield return null;
        UpgradeGame();
        LoadMainScene();
    }

    private static void LoadMainScene() => SceneManager.LoadScene(SceneNames.Main);

    private static void UpgradeGame()
    {
        Log.Info("Upgrading game.");
        foreach (var (old, current) in DueMoves)
            Try(() => UpgradeDirectoryToNewLocation(old, current), "Could not upgrade directory because of exception. Ex: ");
        Log.Info("Finished upgrade.");
    }

    /// <summary>Moves a folder. If that fails, the old folder is deleted, and its files will be downloaded again.</summary>
    private static void UpgradeDirectoryToNewLocation(string old, string current)
    {
        Log.Info("UPGRADING DATA PATH");
        Log.Info($"Moving from {old} to {current}");
        if (!SafeMoveDirectory(old, current))
            Try(() => Directory.Delete(old, recursive: true), "Could not remove old data directory. Ex: ");
    }

    /// <summary>Moves a folder, replacing any folder in the new place. If that fails, the replaced folder is restored.</summary>
    private static bool SafeMoveDirectory(string old, string current)
    {
        var aside = current + ".replaced";
        if (Directory.Exists(aside))
            Directory.Delete(aside, recursive: true);
        var replaces = Directory.Exists(current);
        if (replaces)
            Directory.Move(current, aside);
        var moved = Try(() => Directory.Move(old, current), "Could not move directory because of ex: ");
        if (replaces && moved)
            Directory.Delete(aside, recursive: true);
        else if (replaces)
            Directory.Move(aside, current);
        return moved;
    }

    private static bool Try(Action work, string failure)
    {
        try
        {
            work();
            return true;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Error(failure + exception);
            return false;
        }
    }
}
