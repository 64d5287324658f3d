/*
 * Lets the loader of static data hand over the kits without access to the methods that read them.
 */
using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Rewards.Kits;

public interface IRewardSelectionKitConfigSetter
{
    void SetConfigs(IEnumerable<RewardSelectionKitVO> configs);
}
