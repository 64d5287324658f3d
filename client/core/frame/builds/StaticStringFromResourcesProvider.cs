namespace Tessary.Client.Core.Frame.Builds;

/// <summary>Reads short texts that the release process adds to the game, such as the hash of the commit.</summary>
public static class StaticStringFromResourcesProvider
{
    /// <summary>
    /// Returns the text of <c>settings/fileName.txt</c>, or an empty text if the file does not exist. The file is read only once,
    /// so the first call decides whether the text is trimmed.
    /// </summary>
    public static string GetStringFromFile(string fileName, bool trim)
    {
        var known = Stage.Current.Get<State>().Texts;
        if (known.TryGetValue(fileName, out var text))
            return text;
        text = Stage.Current.Assets.ReadText($"settings/{fileName}.txt") ?? "";
        return known[fileName] = trim ? text.Trim() : text;
    }

    private sealed class State
    {
        public Dictionary<string, string> Texts { get; } = [];
    }
}
