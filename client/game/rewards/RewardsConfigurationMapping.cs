/*
 * Registers the reward code with the dependency container: the command for pending rewards, the
 * converters, the factories for reward infos and tooltips, and the controllers. Most models are
 * bound to an interface of their own, so consumers choose a variant by the interface they ask for.
 */
using Tessary.Client.Game.Rewards.Conversion;
using Tessary.Client.Game.Rewards.Infos;
using Tessary.Client.Game.Rewards.Tooltips;

namespace Tessary.Client.Game.Rewards;

public sealed class RewardsConfigurationMapping : QuorConfigurationMapping
{
    /// <summary>
    /// The lambda only selects the method that handles the command. It relies on RewardController,
    /// which BindControllers registers.
    /// </summary>
    protected override void BindCommands() =>
        Command<GetPendingRewardsCommand>().To((RewardController c) => c.GetPendingRewards);

    protected override void BindModels()
    {
        // Whoever asks for the plain IRewardVOConverter gets this converter. The research and
        // chapter converters can be had only through their own interfaces.
        Model<DefaultRewardVOConverter>().As<IDefaultRewardVOConverter>().As<IRewardVOConverter>();
        Model<ResearchRewardVOConverter>().As<IResearchRewardVOConverter>();
        Model<ChapterBasedRewardVOConverter>().As<IChapterBasedRewardVOConverter>();
        Model<RewardAccumulator>().As<IRewardAccumulator>();

        // These two have no interface here and are requested by their class.
        Model<RewardPictures>().AsSelf();
        Model<RewardSources>().AsSelf();
        Model<BasicRewardInfoFactory>().As<IBasicRewardInfoFactory>();
        Model<EventQuestRewardInfoFactory>().As<IEventQuestRewardInfoFactory>();
        Model<ChallengeEventRewardInfoFactory>().As<IChallengeEventRewardInfoFactory>();
        Model<LargeIconRewardInfoFactory>().As<ILargeIconRewardInfoFactory>();
        Model<AmountBenefitRewardInfoFactory>().As<IAmountBenefitRewardInfoFactory>();
        Model<QuestMilestoneRewardInfoFactory>().As<IQuestMilestoneRewardInfoFactory>();
        Model<MiniatureAmountBenefitRewardInfoFactory>().As<IMiniatureAmountBenefitRewardInfoFactory>();
        Model<ResearchRewardInfoFactory>().As<IResearchRewardInfoFactory>();
        Model<RewardInfoDataProvider>().As<IRewardInfoDataProvider>();

        Model<RewardTooltipConfigFactory>().As<IRewardTooltipConfigFactory>();
        Model<EventQuestRewardTooltipConfigFactory>().As<IEventQuestRewardTooltipConfigFactory>();
        Model<TileEventRewardTooltipConfigFactory>().As<ITileEventRewardTooltipConfigFactory>();
    }

    protected override void BindControllers()
    {
        Controller<RewardController>();
        Controller<ResearchDiplomaController>();
    }
}
