namespace Tessary.Platform.Templates;

/// <summary>
/// A value that an XML file gives to a property or field, for example of a component. If <paramref name="Element"/> is set, the
/// value is written as an XML element, otherwise as an attribute.
/// </summary>
internal sealed record Setting(string Name, string Text, Place Place, Markup? Element = null)
{
    /// <summary>The component that is named before the dot, as in <c>Image.color</c>. Null if there is no dot.</summary>
    public string? Owner => Name.IndexOf('.') is > 0 and var dot ? Name[..dot] : null;

    public string MemberName => Name[(Name.IndexOf('.') + 1)..];

    /// <summary>Runs the work. If there is an exception, reports it as a mistake in the XML file.</summary>
    public void Try(Action work)
    {
        try
        {
            work();
        }
        catch (Exception exception)
        {
            Report(exception);
        }
    }

    /// <summary>Reports an exception, with the file, the line and the name of the setting.</summary>
    public void Report(Exception exception) => Place.Report($"{Name}=\"{Text}\": {exception.GetBaseException().Message}");
}
