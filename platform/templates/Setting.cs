namespace Tessary.Platform.Templates;

/// <summary>
/// A value for a member, written as an attribute or, with <paramref name="Element"/>, as an element of its own.
/// </summary>
internal sealed record Setting(string Name, string Text, Place Place, Markup? Element = null)
{
    /// <summary>The component named before the dot, if any.</summary>
    public string? Owner => Name.IndexOf('.') is > 0 and var dot ? Name[..dot] : null;

    public string MemberName => Name[(Name.IndexOf('.') + 1)..];

    /// <summary>Runs the work; what goes wrong is reported.</summary>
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

    /// <summary>Says what went wrong, with file, line and field.</summary>
    public void Report(Exception exception) => Place.Report($"{Name}=\"{Text}\": {exception.GetBaseException().Message}");
}
