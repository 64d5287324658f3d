using Tessary.Api.Records;

namespace Tessary.Client.Game.Army;

public interface IArmyModelGetters
{
    IEnumerable<ISquad> SquadIterator { get; }

    /// <summary>The limit for the total <see cref="IUnitConfig.UnitWeight"/> of the units in one squad.</summary>
    int MaxSquadSize { get; }

    /// <summary>Whether the player can train this type of unit. False after an upgrade has replaced the type.</summary>
    bool IsUnitAvailable(IUnitConfig unitConfig);

    /// <summary>Returns the highest researched level of the unit, or level 1 if no level is researched.</summary>
    IUnitConfig? GetTopUnitConfigByBaseType(string? baseType);

    /// <summary>Returns the player's squads whose units are trained in the given type of building.</summary>
    List<ISquad> GetSquadsByOrigin(string originId);

    bool HasAvailableUnits();
}

public interface IArmyModelSetters
{
    void AddUnitsSquad(ISquad squad);
    void InitializeArmyDetails(ArmyDetailsVO armyDetails);
    void IncreaseMaxSquadSizeBy(int value);
    void ClearSquads();
    void AddToAvailableUnitTypes(IUnitConfig unitConfig);

    /// <summary>Replaces a type of unit by its upgrade. This also changes the units that the player already has.</summary>
    void UpgradeUnitConfig(IUnitConfig currentUnitConfig, IUnitConfig newUnitConfig);

    void SetAvailableUnitTypes(IEnumerable<IUnitConfig> availableUnits);

    /// <summary>Stores <paramref name="configMap"/> without copying it. Upgrades change the map later.</summary>
    void SetTopUnitsInUpgradeChain(OrderedDictionary<string, IUnitConfig> configMap);

    /// <param name="squad">The lost units, as a negative number. If 5 units were lost, this is a squad of -5 units.</param>
    void SubtractDefeatedUnits(ISquad squad);
}

public sealed class ArmyModel(ArmySquadAddedSignal.Trigger added, ArmySquadSubtractSignal.Trigger subtracted)
    : InvalidatableModel, IArmyModelSetters, IArmyModelGetters
{
    private readonly SquadCollection squads = new();
    private OrderedDictionary<string, IUnitConfig> topUnits = [];
    private HashSet<IUnitConfig> researched = [];

    public int MaxHitPointsReference { get; private set; }
    public int MaxBaseDamageReference { get; private set; }
    public int MaxUnitWeightReference { get; private set; }
    public int MaxSquadSize { get; private set; }
    public IEnumerable<ISquad> SquadIterator => squads.GetIterator();

    public bool IsUnitAvailable(IUnitConfig unitConfig) => researched.Contains(unitConfig);

    public IUnitConfig? GetTopUnitConfigByBaseType(string? baseType) => topUnits.GetOptional(baseType);

    public List<ISquad> GetSquadsByOrigin(string originId) =>
        [.. topUnits.Values.Where(unit => unit.Origin == originId).Select(squads.Get).OfType<ISquad>()];

    public bool HasAvailableUnits() => squads.Size > 0;

    public void AddUnitsSquad(ISquad squad)
    {
        squads.Add(squad);
        added.Fire(squad);
    }

    public void SubtractDefeatedUnits(ISquad squad)
    {
        squads.Add(squad);
        subtracted.Fire(squad);
    }

    public void InitializeArmyDetails(ArmyDetailsVO armyDetails)
    {
        MaxHitPointsReference = armyDetails.maxHitpointsReference;
        MaxBaseDamageReference = armyDetails.maxBaseDamageReference;
        MaxUnitWeightReference = armyDetails.maxUnitWeightReference;
        MaxSquadSize = armyDetails.battleClusterSize;
    }

    public void IncreaseMaxSquadSizeBy(int value) => MaxSquadSize += value;

    public void ClearSquads() => squads.Clear();

    public void AddToAvailableUnitTypes(IUnitConfig unitConfig) => researched.Add(unitConfig);

    public void UpgradeUnitConfig(IUnitConfig currentUnitConfig, IUnitConfig newUnitConfig)
    {
        researched.Remove(currentUnitConfig);
        researched.Add(newUnitConfig);
        squads.Upgrade(currentUnitConfig, newUnitConfig);

        var place = topUnits.IndexOf(currentUnitConfig.BaseName);
        topUnits.Remove(currentUnitConfig.BaseName);
        if (place >= 0 && !topUnits.ContainsKey(newUnitConfig.BaseName))
            topUnits.Insert(place, newUnitConfig.BaseName, newUnitConfig);
        else
            topUnits[newUnitConfig.BaseName] = newUnitConfig;
    }

    public void SetAvailableUnitTypes(IEnumerable<IUnitConfig> availableUnits) => researched = [.. availableUnits];

    public void SetTopUnitsInUpgradeChain(OrderedDictionary<string, IUnitConfig> configMap) => topUnits = configMap;

    public override void Invalidate()
    {
        squads.Clear();
        topUnits.Clear();
        researched.Clear();
        InitializeArmyDetails(new ArmyDetailsVO());
    }
}
