using Tessary.Api.Json;

namespace Tessary.Api.Tests;

internal sealed class RecordingWireLog : IWireLog
{
    public List<string> Lines { get; } = [];

    public void Warning(string message) => Lines.Add($"W {message}");

    public void Error(string message) => Lines.Add($"E {message}");

    public void Breadcrumb(string message) => Lines.Add($"B {message}");

    /// <summary>One line per expectation, in order, each containing it. Expectations are separated by bars.</summary>
    public void AssertLines(string expected) => Assert.Collection(
        Lines,
        [.. expected.Split('|', StringSplitOptions.RemoveEmptyEntries)
            .Select(part => (Action<string>)(line => Assert.Contains(part, line)))]);
}
