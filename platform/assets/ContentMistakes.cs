namespace Tessary.Platform.Assets;

/// <summary>
/// Logs what is wrong with the files in the content folder, and remembers the first mistake. The released files have no mistakes,
/// so on a player's machine a mistake means that files are damaged or missing.
/// </summary>
public sealed class ContentMistakes
{
    /// <summary>The first mistake that was reported, or null if there is none.</summary>
    public string? First { get; private set; }

    /// <summary>
    /// Logs a mistake in the content. The program goes on without the faulty part, or with a substitute. Can be called on any
    /// thread.
    /// </summary>
    public static void Report(string mistake)
    {
        Log.Error(mistake);
        Stage.Current.Get<ContentMistakes>().First ??= mistake;
    }
}
