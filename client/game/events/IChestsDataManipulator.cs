/*
 * Takes in chest configs, with iterable ones passed separately, and the ids of unavailable chests.
 */
using Tessary.Client.Game.Events.Chests;

namespace Tessary.Client.Game.Events;

public interface IChestsDataManipulator
{
    void SetIdsOfUnavailableChests(List<string>? ids);

    void AddChestConfigs(List<ChestConfig> configs);

    void AddIterableChestConfigs(List<ChestConfig> configs);
}
