using Tessary.Client.Game.WorldMap.Encounters;

namespace Tessary.Client.Game.Army;

/// <summary>Calculates how many units fit into a squad. Without an encounter, the player's normal squad size is used.</summary>
public interface ISquadSizeDataProvider
{
    int GetSquadMaxUnits(IUnitConfig unitConfig, IEncounter? encounter);
    int GetRegularSquadMaxUnits(IUnitConfig unitConfig);

    /// <summary>The limit for the total <see cref="IUnitConfig.UnitWeight"/> of the units in one squad.</summary>
    int GetMaxSquadSize(IEncounter? encounter);

    /// <summary>How many full squads the units would make, rounded to one decimal.</summary>
    double CalculateNumberOfSquads(ISquad squad, IEncounter? encounter);
}

public sealed class SquadSizeDataProvider(
    IArmyModelGetters army, IEncountersModelDataProvider encounters, ITournamentProvinceModelDataProvider tournament)
    : ISquadSizeDataProvider
{
    private const int NUMBER_OF_DECIMALS = 1;

    public int GetSquadMaxUnits(IUnitConfig unitConfig, IEncounter? encounter) =>
        (int)MathF.Ceiling((float)GetMaxSquadSize(encounter) / Math.Max(unitConfig.UnitWeight, 1));

    public int GetRegularSquadMaxUnits(IUnitConfig unitConfig) => GetSquadMaxUnits(unitConfig, null);

    public int GetMaxSquadSize(IEncounter? encounter) =>
        encounter?.Type == EncounterType.TOURNAMENT ? tournament.PlayerSquadSize
        : encounter?.Type == EncounterType.SPIRE ? encounters.SpireEncounter?.SquadSize ?? 0
        : army.MaxSquadSize;

    public double CalculateNumberOfSquads(ISquad squad, IEncounter? encounter) =>
        GetSquadMaxUnits(squad.UnitConfig, encounter) is var units and > 0
            ? Math.Round((float)squad.UnitsNum / units, NUMBER_OF_DECIMALS)
            : 0;
}
