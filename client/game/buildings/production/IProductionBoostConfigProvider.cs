/*
 * Gives read-only access to the levels of the relic boost.
 */
namespace Tessary.Client.Game.Buildings.Production;

public interface IProductionBoostConfigProvider
{
    IReadOnlyList<IProductionBoost> GetProductionBoosts();
}
