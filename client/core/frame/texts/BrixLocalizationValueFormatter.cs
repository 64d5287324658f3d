namespace Tessary.Client.Core.Frame.Texts;

/// <summary>Fills "%s" and "%d" in turn, unless the text has a "{0}": then it is a composite format.</summary>
public sealed class BrixLocalizationValueFormatter : IValueFormatter
{
    public string FormatValue(string text, ReadOnlySpan<object?> parameters)
    {
        if ((text.Contains("%s") || text.Contains("%d")) && !text.Contains("{0}"))
            return SprintfFormat.Sprintf(text, parameters);
        try
        {
            return parameters.IsEmpty ? text : StringFormat.Format(text, parameters);
        }
        catch (FormatException exception)
        {
            ErrorTracking.RecordException("TextFormatInvalid", $"Mend the placeholders of the text \"{text}\".", exception);
            return text;
        }
    }
}
