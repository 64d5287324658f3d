/*
 * Wires up the ancient wonders feature: its signals, the commands that lead to
 * AncientWonderController, and the models behind their interfaces. Views execute a command, the
 * controller changes the model or contacts the server, and signals report the outcome. The limiter
 * for points given to other players is also defined here.
 */
namespace Tessary.Client.Game.Buildings.Wonders;

public interface IAwPushingLimitationDataProvider
{
    /// <summary>Limits the amount to the points that the player being helped may still receive today.</summary>
    int CapKpAmountByCredits(int kpAmount);
}

public sealed class AwPushingLimitationDataProvider(IAWHelpModelDataProvider help) : IAwPushingLimitationDataProvider
{
    /// <summary>
    /// With an amount of 50 and a limit of 20 the result is 20; with a limit of 80 it stays 50.
    /// When no player is being helped, the amount is compared with itself and comes back unchanged.
    /// </summary>
    public int CapKpAmountByCredits(int kpAmount) => Math.Min(kpAmount, help.GetCurrentPlayer()?.SpendingLimit ?? kpAmount);
}

public sealed class AncientWonderConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals()
    {
        Signal<PhaseUpdatedSignal>();
        // The controller fires this through its injected Trigger after a soft error from the
        // server.
        Signal<RequestPhasesSignal>().FiredBy<AncientWonderController>();
        Signal<ContributionsUpdatedSignal>().FiredBy<AncientWondersModel>();
    }

    protected override void BindCommands()
    {
        Command<SpendKpOnAncientWonderCommand>().To((AncientWonderController c) => c.SpendKpOnAncientWonder);
        Command<SpendRuneShardOnAncientWonderCommand>().To((AncientWonderController c) => c.SpendRuneShardOnAncientWonder);
        Command<SpendFspFreeKpOnAncientWonderCommand>().To((AncientWonderController c) => c.SpendFspFreeKpOnAncientWonder);
        Command<RequestAncientWonderPhasesCommand>().To((AncientWonderController c) => c.RequestPhases);
        Command<InsertRuneCommand>().To((AncientWonderController c) => c.InsertRune);
        Command<UseBrokenShardsCommand>().To((AncientWonderController c) => c.UseBrokenShards);
        Command<PayBrokenShardsCommand>().To((AncientWonderController c) => c.PayBrokenShards);
        Command<SetFavouriteAncientWonderCommand>().To((AncientWonderController c) => c.SetFavouriteAncientWonder);
        Command<RemoveFavouritedAncientWonderCommand>().To((AncientWonderController c) => c.RemoveFavouriteAncientWonder);
        Command<RequestContributionsCommand>().To((AncientWonderController c) => c.RequestContributions);
    }

    protected override void BindModels()
    {
        Model<AncientWonderSpriteResolver>().As<IAncientWonderSpriteResolver>();
        // One class stands behind three interfaces, which separate the kinds of access: the
        // controller stores server data through the setter and predicted changes through the
        // faker, while AncientWondersDataProvider reads through the getter.
        Model<AncientWondersModel>()
            .As<IAncientWondersModelSetter>().As<IAncientWondersModelFaker>().As<IAncientWondersModelGetter>();
        Model<AncientWondersDataProvider>().As<IAncientWondersDataProvider>();
        Model<AwPushingLimitationDataProvider>().As<IAwPushingLimitationDataProvider>();
    }

    protected override void BindControllers()
    {
        Controller<AncientWonderController>();
        Model<SpendKpOnAwHandler>().As<ISpendKpOnAwHandler>();
    }
}
