namespace Tessary.Client.Game.Army.Battles;

/// <summary>The squads that the player is choosing for one battle.</summary>
public interface IArmyDeployer
{
    bool HasFreeSlots();

    /// <summary>All units of that kind that are still free, as one squad.</summary>
    ISquad GetAvailableSquad(IUnitConfig unitConfig);

    /// <summary>In the order of their deployment; live.</summary>
    List<ISquad> GetDeployedSquads();

    /// <summary>Does nothing without a free slot.</summary>
    void DeploySquad(ISquad squad);

    void RemoveDeployedSquad(ISquad squad);

    bool CanDeployUnit(IUnitConfig unitConfig);

    /// <summary>The new units fill up a squad, or make one, or else wait.</summary>
    void AddPremiumBoughtSquad(ISquad squad);

    /// <summary>Whether there are none left of a kind that the player had, and a place for more.</summary>
    bool CanBuySquad(IUnitConfig unitConfig);

    int GetNumberOfBuyableUnits(IUnitConfig unitConfig);

    bool HasUnitInInitalAvailableUnits(IUnitConfig unitConfig);
}
