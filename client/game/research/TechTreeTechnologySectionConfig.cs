using Tessary.Api.Records;
using Tessary.Client.Core.Accounts;

namespace Tessary.Client.Game.Research;

/// <summary>A chapter of the research tree.</summary>
public interface ITechTreeTechnologySectionConfig
{
    int Index { get; }

    Race? GuestRace { get; }

    string? Description { get; }
}

public sealed class TechTreeTechnologySectionConfig : ITechTreeTechnologySectionConfig
{
    /// <summary>If the record is missing, reports an error and uses the index of the first chapter.</summary>
    public TechTreeTechnologySectionConfig(TechnologySectionVO? vo)
    {
        if (vo is null)
            ErrorTracking.RecordException("TechnologySectionVONull", "The vo was null so the tech index is wrong.");
        Index = vo?.index ?? 1;
        GuestRace = Race.RaceForString(vo?.guestRace);
        Description = vo?.description;
    }

    public int Index { get; }

    public Race? GuestRace { get; }

    public string? Description { get; }
}
