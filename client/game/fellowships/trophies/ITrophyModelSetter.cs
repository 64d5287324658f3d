/*
 * Takes the trophies of one type at a time, as TrophyStaticDataController delivers them.
 */
namespace Tessary.Client.Game.Fellowships.Trophies;

public interface ITrophyModelSetter
{
    /// <summary>By their ids.</summary>
    void SetTrophyConfigs(TrophyType type, Dictionary<string, ITrophyConfig> configs);
}
