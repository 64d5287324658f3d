namespace Tessary.Client.Game.Fellowships;

/// <summary>How a fellowship takes new members.</summary>
public sealed class GuildAcquisition
{
    /// <summary>Applicants become members immediately.</summary>
    public static readonly GuildAcquisition Join = new("open");

    /// <summary>The fellowship decides on each applicant.</summary>
    public static readonly GuildAcquisition Application = new("application_only");

    public static readonly GuildAcquisition Closed = new("closed");

    private readonly string wire;

    private GuildAcquisition(string wire) => this.wire = wire;

    /// <summary>Returns <see cref="Application"/> for an unknown text, and writes a log line.</summary>
    public static GuildAcquisition GetTypeForString(string? text)
    {
        if (Array.Find([Join, Application, Closed], type => type.wire == text) is { } known)
            return known;
        ErrorTracking.Log($"Unknown GuildAcquisition type: {text}");
        return Application;
    }

    public override string ToString() => wire;
}
