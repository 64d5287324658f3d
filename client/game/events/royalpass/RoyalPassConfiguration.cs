/*
 * Wires up the royal pass: commands to controller methods, and models to the interfaces that other
 * code asks for.
 */
namespace Tessary.Client.Game.Events.RoyalPass;

public sealed class RoyalPassConfiguration : QuorConfigurationMapping
{
    protected override void BindCommands()
    {
        Command<ClaimAllRoyalPassRewardsCommand>().To((RoyalPassController c) => c.ClaimAllRoyalPassRewards);
        Command<ClaimNextGrandPrizeCommand>().To((RoyalPassController c) => c.ClaimNextGrandPrize);
        Command<ClaimNextRoyalPrizeCommand>().To((RoyalPassController c) => c.ClaimNextRoyalPrize);
    }

    protected override void BindModels()
    {
        // The prizes live in an instance field, so the setter and the getter interface must lead
        // to the same object.
        Model<RoyalPassConfigModel>().As<IRoyalPassConfigModelSetter>().As<IRoyalPassConfigModelGetter>();
        Model<RoyalPassConfigDataProvider>().As<IRoyalPassConfigDataProvider>();
        Model<RoyalPassDataProvider>().As<IRoyalPassDataProvider>();
    }

    protected override void BindControllers() => Controller<RoyalPassController>();
}
