namespace Tessary.Client.Core.Libraries.Localization;

public interface IValueFormatter
{
    /// <summary>Fills the parameters into the text.</summary>
    string FormatValue(string text, ReadOnlySpan<object?> parameters);
}
