/*
 * Accepts the trophy configs separately for each trophy type.
 */
namespace Tessary.Client.Game.Events.Trophies;

public interface ITrophyModelSetter
{
    /// <summary>By their ids.</summary>
    void SetTrophyConfigs(TrophyType type, Dictionary<string, ITrophyConfig> configs);
}
