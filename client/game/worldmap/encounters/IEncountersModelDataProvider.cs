using Tessary.Client.Game.Army;
using Tessary.Client.Game.WorldMap.Provinces;

namespace Tessary.Client.Game.WorldMap.Encounters;

public interface IEncountersModelDataProvider
{
    /// <summary>Of the province looked at last, in the server's order.</summary>
    IReadOnlyList<IEncounter> ProvinceEncounters { get; }

    /// <summary>None until the spire has sent one.</summary>
    ISpireEncounter? SpireEncounter { get; }

    IGoodProvince? CurrentProvince { get; }

    bool IsVisitingAProvince { get; }

    bool IsCurrentEncounterPosition(OffsetCoordinate cellPosition);

    /// <summary>None if the map has no goods province there.</summary>
    IGoodProvince? GetProvinceForEncounterResult(UnlockEncounterResult result);

    IReadOnlyList<EncounterConfig>? GetEncountersConfigsByType(string group);

    /// <inheritdoc cref="IEncountersModelGetter.GetHealingCosts"/>
    int GetHealingCosts(IUnitConfig unitConfig);
}
