/*
 * Connects the season pass classes with the rest of the client: it declares who fires the purchase
 * signal, which controller method each command runs, and under which interfaces the models can be
 * injected. Views therefore depend on commands and interfaces, not on SeasonPassController or the
 * model classes.
 */
using Tessary.Client.Game.Shop;

namespace Tessary.Client.Game.Events.SeasonPass;

public sealed class SeasonPassConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals() => Signal<HasBoughtSeasonPassSignal>().FiredBy<PremiumShopServiceCallbacks>();

    protected override void BindCommands()
    {
        // The type arguments of a command have to match the parameters of its method:
        // ClaimLevelReward takes two ints, as does its command.
        Command<ClaimSeasonPassDailyChestCommand>().To((SeasonPassController c) => c.ClaimDailyChest);
        Command<ClaimSeasonPassLevelRewardCommand>().To((SeasonPassController c) => c.ClaimLevelReward);
        Command<RerollSeasonPassQuestCommand>().To((SeasonPassController c) => c.RerollQuest);
    }

    protected override void BindModels()
    {
        Model<SeasonPassQuestViewDataProvider>().As<ISeasonPassQuestViewDataProvider>();
        Model<SeasonPassDataProvider>().As<ISeasonPassDataProvider>();
        Model<SeasonPassSpriteResolver>().As<ISeasonPassSpritesResolver>();
        // The level model has a reading and a writing interface. Writing is bound for the
        // manipulator only, so other classes have to change levels through it.
        Model<SeasonPassLevelModel>().As<ISeasonPassLevelModelGetter>()
            .As<ISeasonPassLevelModelSetter>(onlyFor: typeof(SeasonPassLevelModelDataManipulator));
        Model<SeasonPassLevelModelDataManipulator>().As<ISeasonPassLevelModelDataManipulator>();
        Model<SeasonPassLevelModelDataProvider>().As<ISeasonPassLevelModelDataProvider>();
        Model<SeasonPassBlessingLevelFactory>().As<ISeasonPassBlessingLevelFactory>();
    }

    protected override void BindControllers() => Controller<SeasonPassController>();
}
