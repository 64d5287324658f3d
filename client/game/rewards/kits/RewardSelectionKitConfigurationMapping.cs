/*
 * Connects the selection kits to the game: the command for choosing a reward, the models and the
 * controller. Rows of static data reach `RewardSelectionKitStaticDataController`, which passes
 * them to the model through `IRewardSelectionKitConfigSetter`.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Content.StaticData;

namespace Tessary.Client.Game.Rewards.Kits;

public sealed class RewardSelectionKitStaticDataController(IRewardSelectionKitConfigSetter kits)
    : StaticDataController<RewardSelectionKitVO>(StaticDataConfiguration.REWARD_SELECTION_KIT_CONFIG)
{
    protected override void SetConfigModelInternal(List<RewardSelectionKitVO> rows) => kits.SetConfigs(rows);
}

public sealed class RewardSelectionKitConfigurationMapping : QuorConfigurationMapping
{
    protected override void BindCommands() =>
        Command<RewardSelectionKitChoseOneCommand>().To((RewardSelectionKitController c) => c.OpenSelectionKit);

    protected override void BindModels()
    {
        Model<RewardSelectionKitSpriteResolver>().As<IRewardSelectionKitSpriteResolver>();
        // Both interfaces are bound to one model, because the configs written through the setter
        // must be the ones that the data provider reads.
        Model<RewardSelectionKitModel>().As<IRewardSelectionKitDataProvider>()
            .As<IRewardSelectionKitConfigSetter>().FilledBy<RewardSelectionKitStaticDataController>();
    }

    protected override void BindControllers() => LazyController<RewardSelectionKitController>();
}
