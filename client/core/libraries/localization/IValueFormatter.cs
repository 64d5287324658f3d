namespace Tessary.Client.Core.Libraries.Localization;

public interface IValueFormatter
{
    /// <summary>The text with its parameters filled in.</summary>
    string FormatValue(string text, ReadOnlySpan<object?> parameters);
}
