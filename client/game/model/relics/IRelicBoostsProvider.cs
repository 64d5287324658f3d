/*
 * Lists relic boosts, each with a relic and its progress within the current level.
 */
namespace Tessary.Client.Game.Model.Relics;

public interface IRelicBoostsProvider
{
    List<RelicBoost> GetBoosts();
}
