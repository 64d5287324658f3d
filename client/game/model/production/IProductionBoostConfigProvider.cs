/*
 * Read side of the configured production boosts; IBoostModelGetter gives the active ones.
 */
namespace Tessary.Client.Game.Model.Production;

public interface IProductionBoostConfigProvider
{
    IReadOnlyList<IProductionBoost> GetProductionBoosts();
}
