namespace Tessary.Platform.Templates;

/// <summary>A line of a content file.</summary>
internal readonly record struct Place(string File, int Line)
{
    public void Report(string problem) => ContentMistakes.Report($"{this}: {problem}");

    public override string ToString() => $"{File}({Line})";
}
