using Tessary.Client.Game.WorldMap.Provinces;

namespace Tessary.Client.Game.WorldMap.Encounters;

public interface IEncountersModelGetter
{
    ISpireEncounter? SpireEncounter { get; }

    /// <summary>The one that the player is visiting.</summary>
    IGoodProvince? CurrentProvince { get; }

    /// <summary>Of the province looked at last, in the server's order; live.</summary>
    IReadOnlyList<AbstractEncounter> CurrentProvinceEncounters { get; }

    /// <summary>Whether those are the encounters of that cell.</summary>
    bool IsCurrentEncounterPosition(OffsetCoordinate cellPosition);

    /// <summary>None for an unknown group.</summary>
    IReadOnlyList<EncounterConfig>? GetEncountersConfigsByType(string group);

    /// <summary>The premium price of the player's missing units of that kind. One that is not known is reported, and 0.</summary>
    int GetHealingCosts(string unitId);
}
