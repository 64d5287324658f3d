/*
 * Binds the selection kit configuration to its model: the base class handles the loading, and the
 * received rows go to the config setter.
 */
using Tessary.Client.Core.Api.Records;
using Tessary.Client.Core.Content.StaticData;

namespace Tessary.Client.Game.Rewards.Kits;

public sealed class RewardSelectionKitStaticDataController(IRewardSelectionKitConfigSetter kits)
    : StaticDataController<RewardSelectionKitVO>(StaticDataConfiguration.REWARD_SELECTION_KIT_CONFIG)
{
    protected override void SetConfigModelInternal(List<RewardSelectionKitVO> rows) => kits.SetConfigs(rows);
}
