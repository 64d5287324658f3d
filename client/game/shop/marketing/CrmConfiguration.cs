/*
 * Connects the marketing commands to the methods of CrmController and registers the model, the
 * picture loader and the handler factory that the controller works with.
 */
namespace Tessary.Client.Game.Shop.Marketing;

public sealed class CrmConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals() => Signal<CrmDisplayPointReachedSignal>();

    protected override void BindCommands()
    {
        Command<CrmAcceptInterstitialCommand>().To((CrmController c) => c.AcceptInterstitial);
        Command<CrmRejectInterstitialCommand>().To((CrmController c) => c.RejectInterstitial);
        Command<CrmMarkInterstitialSeenCommand>().To((CrmController c) => c.MarkInterstitialSeen);
    }

    protected override void BindModels()
    {
        // One model stands behind both interfaces, so that what is written through the setter can
        // be read through the provider.
        Model<CrmModel>().As<ICrmModelDataProvider>().As<ICrmModelSetter>();
        Model<InterstitialPictures>().AsSelf();
        Model<CrmCallToActionHandlerFactory>().AsSelf();
    }

    protected override void BindControllers() => Controller<CrmController>();
}
