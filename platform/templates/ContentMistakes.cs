namespace Tessary.Platform.Templates;

/// <summary>
/// Remembers the first mistake that was found in a scene, template, style, settings file or list of sprites. A stage service. The
/// program comes without such mistakes, so in a player's copy they mean that files are damaged or missing.
/// </summary>
public sealed class ContentMistakes
{
    /// <summary>The file and what is wrong in it, or null as long as all is well.</summary>
    public string? First { get; private set; }

    /// <summary>Logs a mistake. Safe on any thread.</summary>
    public static void Report(string mistake)
    {
        Log.Error(mistake);
        Stage.Current.Get<ContentMistakes>().First ??= mistake;
    }
}
