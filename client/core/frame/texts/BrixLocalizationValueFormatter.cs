namespace Tessary.Client.Core.Frame.Texts;

/// <summary>
/// Inserts values into a text. If the text contains "{0}", its placeholders are numbered. Otherwise, the values replace "%s" and
/// "%d" in turn.
/// </summary>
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
