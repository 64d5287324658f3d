namespace Tessary.Client.Core.Libraries.Localization;

/// <summary>Fills placeholders such as "{0}". A text that does not fit its parameters is returned unchanged.</summary>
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
