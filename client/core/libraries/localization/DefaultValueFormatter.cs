namespace Tessary.Client.Core.Libraries.Localization;

/// <summary>Composite formatting; a text that does not fit its parameters is shown as it is.</summary>
public sealed class DefaultValueFormatter : IValueFormatter
{
    public string FormatValue(string text, ReadOnlySpan<object?> parameters)
    {
        try
        {
            return string.Format(text, parameters);
        }
        catch (FormatException)
        {
            return text;
        }
    }
}
