namespace Tessary.Platform.Assets;

/// <summary>
/// Logs what is wrong with the files in the content folder, and remembers the first mistake. A stage service. The program comes
/// without mistakes, so in a player's copy they mean that files are damaged or missing.
/// </summary>
public sealed class ContentMistakes
{
    /// <summary>The file and what is wrong with it, or null as long as all is well.</summary>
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
