namespace Tessary.Client.Game.Spire;

/// <summary>Converts the server's names into enumeration values. An unknown name is reported, and gives the fallback.</summary>
internal sealed class WireNames<T>(string errorKey, T fallback, params (string Name, T Value)[] names)
{
    /// <summary>The report about an unknown name. The name takes the place of "{0}".</summary>
    public string Complaint { get; init; } = "'{0}' was provided but is unknown to the client";

    public T Read(string? text)
    {
        foreach (var (name, value) in names)
        {
            if (name == text)
                return value;
        }

        ErrorTracking.RecordException(errorKey, Complaint.Replace("{0}", text));
        return fallback;
    }
}
