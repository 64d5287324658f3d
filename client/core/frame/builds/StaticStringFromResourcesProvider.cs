namespace Tessary.Client.Core.Frame.Builds;

/// <summary>Short texts that a release process puts beside the settings, as <c>settings/name.txt</c>.</summary>
public static class StaticStringFromResourcesProvider
{
    /// <summary>Empty if there is no such file. Each is read once, so the first caller decides about trimming.</summary>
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
