using Tessary.Client.Game.WorldMap.Provinces;

namespace Tessary.Client.Game.WorldMap.Encounters;

public interface IEncountersModelGetter
{
    ISpireEncounter? SpireEncounter { get; }

    /// <summary>The province that the player is visiting.</summary>
    IGoodProvince? CurrentProvince { get; }

    /// <summary>
    /// The encounters of the province that was loaded last, in the server's order. Loading another province refills the list.
    /// </summary>
    IReadOnlyList<AbstractEncounter> CurrentProvinceEncounters { get; }

    /// <summary>Whether <see cref="CurrentProvinceEncounters"/> belong to the province on this cell.</summary>
    bool IsCurrentEncounterPosition(OffsetCoordinate cellPosition);

    /// <summary>Null for an unknown group.</summary>
    IReadOnlyList<EncounterConfig>? GetEncountersConfigsByType(string group);

    /// <summary>Returns how many diamonds it costs to fill up a squad of this unit type, or 0 if the price is unknown.</summary>
    int GetHealingCosts(string unitId);
}

public interface IEncountersModelSetters
{
    void SetCurrentProvince(IGoodProvince? province);

    /// <summary>Empties the list of encounters, and nothing else.</summary>
    void Reset();

    void AddEncounterConfig(EncounterConfig config);

    void AddEncounter(AbstractEncounter encounter);

    void SetSpireEncounter(ISpireEncounter encounter);

    void UpdateHealingCosts(string unitId, int cost);
}

public sealed class EncountersModel : InvalidatableModel, IEncountersModelSetters, IEncountersModelGetter
{
    private readonly List<AbstractEncounter> encounters = [];
    private readonly Dictionary<string, List<EncounterConfig>> configs = [];
    private readonly Dictionary<string, int> healingCosts = [];

    public ISpireEncounter? SpireEncounter { get; private set; }

    public IGoodProvince? CurrentProvince { get; private set; }

    public IReadOnlyList<AbstractEncounter> CurrentProvinceEncounters => encounters;

    public bool IsCurrentEncounterPosition(OffsetCoordinate cellPosition) =>
        encounters.Exists(encounter => encounter.CellPosition == cellPosition);

    public IReadOnlyList<EncounterConfig>? GetEncountersConfigsByType(string group) => configs.GetValueOrDefault(group);

    public int GetHealingCosts(string unitId)
    {
        if (healingCosts.TryGetValue(unitId, out var cost))
            return cost;
        ErrorTracking.RecordException("NoHealingCostsForUnit", $"No costs defined for {unitId}");
        return 0;
    }

    public void SetCurrentProvince(IGoodProvince? province) => CurrentProvince = province;

    public void Reset() => encounters.Clear();

    public void AddEncounterConfig(EncounterConfig config)
    {
        if (!configs.TryGetValue(config.Group, out var group))
            configs[config.Group] = group = [];
        group.Add(config);
    }

    public void AddEncounter(AbstractEncounter encounter) => encounters.Add(encounter);

    public void SetSpireEncounter(ISpireEncounter encounter) => SpireEncounter = encounter;

    public void UpdateHealingCosts(string unitId, int cost) => healingCosts[unitId] = cost;

    public override void Invalidate()
    {
        configs.Clear();
        encounters.Clear();
        healingCosts.Clear();
        CurrentProvince = null;
    }
}
