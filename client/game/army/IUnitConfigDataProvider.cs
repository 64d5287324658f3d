using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Army;

/// <summary>An unknown unit is answered with <see cref="NullUnitConfig"/>. Units come in the order of their table.</summary>
public interface IUnitConfigDataProvider
{
    IEnumerable<IUnitConfig> GetUnitConfigIterator();
    IUnitOrigin? GetUnitOrigin(string? id);

    /// <summary>A new list.</summary>
    List<IUnitOrigin> GetOrigins();

    IUnitConfig GetUnitConfig(string? unitConfigId);

    /// <summary>A name that stands for a different unit in each race gives the player's.</summary>
    IUnitConfig GetUnitConfigByBaseName(string? baseName, int level);

    /// <summary>All units but those of the other main race.</summary>
    IEnumerable<IUnitConfig> GetRaceSpecificIterator(Race? race);

    IUnitConfig GetPreviousUnitConfig(IUnitConfig unitConfig);
    string? GetUnitClassName(UnitClass unitClass);
}
