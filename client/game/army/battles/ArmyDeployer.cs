using Tessary.Client.Game.WorldMap.Encounters;

namespace Tessary.Client.Game.Army.Battles;

/// <summary>The squads that the player has chosen for a battle, and the units that can still be chosen.</summary>
public interface IArmyDeployer
{
    bool HasFreeSlots();

    /// <summary>Returns all units of the given type that can still be chosen, as one squad.</summary>
    ISquad GetAvailableSquad(IUnitConfig unitConfig);

    /// <summary>Returns the chosen squads, first chosen first. This is not a copy: the list changes with later choices.</summary>
    List<ISquad> GetDeployedSquads();

    /// <summary>Does nothing if there is no free slot.</summary>
    void DeploySquad(ISquad squad);

    void RemoveDeployedSquad(ISquad squad);

    bool CanDeployUnit(IUnitConfig unitConfig);

    /// <summary>Deploys bought units if there is room. Otherwise, the player can deploy them later.</summary>
    void AddPremiumBoughtSquad(ISquad squad);

    /// <summary>
    /// Whether the player can buy more units of a type. All existing units of the type must already be deployed.
    /// </summary>
    bool CanBuySquad(IUnitConfig unitConfig);

    int GetNumberOfBuyableUnits(IUnitConfig unitConfig);

    bool HasUnitInInitalAvailableUnits(IUnitConfig unitConfig);
}

public sealed class ArmyDeployer : IArmyDeployer
{
    public const int MAXIMUM_DEPLOYABLE_SQUADS = 5;

    private readonly Dictionary<IUnitConfig, int> remainingUnitsOfPlayer = [];
    private readonly List<ISquad> deployedSquads = [];
    private readonly ISquadSizeDataProvider squadSizes;
    private readonly IEncounter encounter;

    public ArmyDeployer(IEnumerable<ISquad> army, ISquadSizeDataProvider squadSizes, IEncounter encounter)
    {
        this.squadSizes = squadSizes;
        this.encounter = encounter;
        foreach (var squad in army)
            remainingUnitsOfPlayer[squad.UnitConfig] = squad.UnitsNum;
    }

    public bool HasFreeSlots() => deployedSquads.Count < MAXIMUM_DEPLOYABLE_SQUADS;

    public ISquad GetAvailableSquad(IUnitConfig unitConfig) =>
        new Squad(unitConfig, remainingUnitsOfPlayer.GetValueOrDefault(unitConfig));

    public List<ISquad> GetDeployedSquads() => deployedSquads;

    public void DeploySquad(ISquad squad)
    {
        if (!HasFreeSlots())
            return;
        if (!HasUnitInInitalAvailableUnits(squad.UnitConfig))
        {
            Log.Warning("Trying to deploy non contained squad:" + squad.UnitConfig);
            return;
        }

        remainingUnitsOfPlayer[squad.UnitConfig] -= squad.UnitsNum;
        deployedSquads.Add(squad);
    }

    public void RemoveDeployedSquad(ISquad squad)
    {
        if (deployedSquads.Remove(squad))
            GiveBack(squad);
    }

    public bool CanDeployUnit(IUnitConfig unitConfig) => remainingUnitsOfPlayer.GetValueOrDefault(unitConfig) > 0;

    public void AddPremiumBoughtSquad(ISquad squad)
    {
        if (GetNonFullSquad(squad.UnitConfig) is { } incomplete)
            incomplete.UnitsNum += squad.UnitsNum;
        else if (HasFreeSlots())
            deployedSquads.Add(squad);
        else
            GiveBack(squad);
    }

    public bool CanBuySquad(IUnitConfig unitConfig) =>
        HasUnitInInitalAvailableUnits(unitConfig) && !CanDeployUnit(unitConfig)
        && (HasFreeSlots() || GetNonFullSquad(unitConfig) is not null);

    public int GetNumberOfBuyableUnits(IUnitConfig unitConfig) => CanBuySquad(unitConfig)
        ? squadSizes.GetSquadMaxUnits(unitConfig, encounter) - (GetNonFullSquad(unitConfig)?.UnitsNum ?? 0)
        : 0;

    public bool HasUnitInInitalAvailableUnits(IUnitConfig unitConfig) => remainingUnitsOfPlayer.ContainsKey(unitConfig);

    private ISquad? GetNonFullSquad(IUnitConfig unitConfig) => deployedSquads.Find(
        squad => squad.UnitConfig == unitConfig && squad.UnitsNum < squadSizes.GetSquadMaxUnits(unitConfig, encounter));

    private void GiveBack(ISquad squad) =>
        remainingUnitsOfPlayer[squad.UnitConfig] = remainingUnitsOfPlayer.GetValueOrDefault(squad.UnitConfig) + squad.UnitsNum;
}
