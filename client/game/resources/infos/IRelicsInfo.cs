/*
 * Adds a relic's amount, boost and progress towards the next boost.
 */
namespace Tessary.Client.Game.Resources.Infos;

public interface IRelicsInfo : IResourceInfo
{
    ResourceCategory GetBoostType();

    int GetAmount();

    int GetCollectedForNextBoostAmount();

    int GetNeededForNextBoostAmount();
}
