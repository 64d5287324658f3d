/*
 * Wires the currency event feature into the framework by binding its signals, commands, models and
 * controllers. Each command bound here runs a method of CurrencyEventController, while the models
 * are reached through the interfaces they are bound to. CurrencyEventController fires
 * CurrencyEventFinishedSignal, and CurrencyEventViewController answers it by closing the event's
 * windows. Classes that take one of these types in their constructor depend on its binding here.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Images;

namespace Tessary.Client.Game.Events;

public sealed class CurrencyEventConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals()
    {
        // CurrencyEventController takes this signal's Trigger in its constructor. The signals
        // below name no firing class.
        Signal<CurrencyEventFinishedSignal>().FiredBy<CurrencyEventController>();
        Signal<CurrencyEventProgressBarReachedFullSignal>();
        Signal<CurrencyEventProgressBarAnimationFinishedSignal>();
        Signal<CurrencyEventShopClosedSignal>();
        Signal<ScrollingBackgroundAnimationSkipButtonPressedSignal>();
        Signal<ScrollingBackgroundAnimationStartedSignal>();
        Signal<ScrollingBackgroundAnimationFinishedSignal>();
        Signal<SkipEventAnimationSignal>();
        Signal<StartedEventAnimationSignal>();
        Signal<FinishedEventAnimationSignal>();
    }

    protected override void BindCommands()
    {
        Command<OpenCurrencyEventChestCommand>().To((CurrencyEventController c) => c.OpenCurrencyEventChest);
        Command<OpenAndCollectCurrencyEventChestCommand>().To((CurrencyEventController c) => c.OpenAndCollectCurrencyEventChest);
        Command<OpenGrandPrizeTeaserCommand>().To((CurrencyEventController c) => c.OpenGrandPrizeTeaser);
    }

    protected override void BindModels()
    {
        Model<CurrentEventTheme>().As<ICurrentTheme>();
        Model<FeatureTokenSpriteResolver>().As<IFeatureTokenSpriteResolver>();
        Model<CurrencyEventConfigModel>().As<ICurrencyEventConfigModelSetter>().As<ICurrencyEventConfigDataProvider>();
        // The onlyFor argument limits the writing interface to CurrencyEventController, so the id
        // of the chest being opened has one owner. Other classes read it through the getter, as
        // CurrencyEventDataProvider does.
        Model<CurrencyEventChestModel>().As<ICurrencyEventChestModelGetter>()
            .As<ICurrencyEventChestModelDataManipulator>(onlyFor: typeof(CurrencyEventController));
        Model<CurrencyEventDataProvider>().As<ICurrencyEventDataProvider>();
        Model<CurrencyEventGrandPrizeDataProvider>().As<ICurrencyEventGrandPrizeDataProvider>();
        Model<EventPictures>().As<IEventPictures>();
        Model<CurrencyEventAssetProvider>().As<ICurrencyEventAssetProvider>().As<IEventIntroDialogProvider>();
    }

    protected override void BindControllers()
    {
        Controller<CurrencyEventController>();
        Controller<CurrencyEventViewController>();
    }
}
