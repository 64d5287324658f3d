using Tessary.Client.Core.Accounts;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Army;

/// <summary>Looks up types of units. For an unknown unit, the methods return <see cref="NullUnitConfig"/> and not null.</summary>
public interface IUnitConfigDataProvider
{
    IEnumerable<IUnitConfig> GetUnitConfigIterator();
    IUnitOrigin? GetUnitOrigin(string? id);

    /// <summary>Returns a new list, which the caller may change.</summary>
    List<IUnitOrigin> GetOrigins();

    IUnitConfig GetUnitConfig(string? unitConfigId);

    /// <summary>If the base name stands for a different unit in each race, returns the unit of the player's race.</summary>
    IUnitConfig GetUnitConfigByBaseName(string? baseName, int level);

    /// <summary>Leaves out the units of the other main race. For human players, for example, leaves out elven units.</summary>
    IEnumerable<IUnitConfig> GetRaceSpecificIterator(Race? race);

    IUnitConfig GetPreviousUnitConfig(IUnitConfig unitConfig);
    string? GetUnitClassName(UnitClass unitClass);
}

public interface IUnitConfigModelSetters
{
    void AddUnitConfig(IUnitConfig unitConfig);
    void AddUnitOrigin(IUnitOrigin unitOrigin);
}

public sealed class UnitConfigModel(IRaceSpecificMappingDataProvider raceSpecific, IOwnPlayerModelDataProvider player)
    : InvalidatableModel, IUnitConfigModelSetters, IUnitConfigDataProvider
{
    private readonly OrderedDictionary<string, IUnitConfig> configsById = [];
    private readonly Dictionary<string, IUnitOrigin> originsById = [];
    private readonly Dictionary<UnitClass, string> classNames = [];

    public void AddUnitConfig(IUnitConfig unitConfig)
    {
        configsById[unitConfig.Id] = unitConfig;
        classNames[unitConfig.UnitClass] = unitConfig.UnitClassName;
    }

    public void AddUnitOrigin(IUnitOrigin unitOrigin) => originsById[unitOrigin.Id] = unitOrigin;

    public IEnumerable<IUnitConfig> GetUnitConfigIterator() => configsById.Values;

    public IUnitOrigin? GetUnitOrigin(string? id) => originsById.GetOptional(id);

    public List<IUnitOrigin> GetOrigins() => [.. originsById.Values];

    public IUnitConfig GetUnitConfig(string? unitConfigId) => configsById.GetOptional(unitConfigId, NullUnitConfig.Instance);

    public IUnitConfig GetUnitConfigByBaseName(string? baseName, int level)
    {
        if (baseName is not null && raceSpecific.IsRaceSpecificTemplate(baseName))
        {
            if (player.Race is null)
            {
                ErrorTracking.RecordException(
                    "PlayerRaceNotYetSet", $"Player race was null while a race specific unit {baseName} was requested");
            }

            baseName = raceSpecific.GetRaceSpecificId(player.Race, baseName);
        }

        return GetUnitConfig($"{baseName}_{level}");
    }

    public IEnumerable<IUnitConfig> GetRaceSpecificIterator(Race? race) =>
        configsById.Values.Where(unit => unit.Race == race || !unit.Race.IsMainRace());

    public IUnitConfig GetPreviousUnitConfig(IUnitConfig unitConfig) => GetUnitConfig(unitConfig.UpgradedFromUnitType);

    public string? GetUnitClassName(UnitClass unitClass) => classNames.GetValueOrDefault(unitClass);

    public override void Invalidate()
    {
        configsById.Clear();
        originsById.Clear();
        classNames.Clear();
    }
}
