namespace Tessary.Platform.Templates;

/// <summary>A line of a content file, or the whole file if the line is 0.</summary>
internal readonly record struct Place(string File, int Line)
{
    public void Report(string problem)
    {
        var mistake = $"{this}: {problem}";
        Log.Error(mistake);
        Stage.Current.Get<ContentMistakes>().First ??= mistake;
    }

    public override string ToString() => Line > 0 ? $"{File}({Line})" : File;
}
