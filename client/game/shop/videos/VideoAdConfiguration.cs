/*
 * Wires up the video ads: signals, the commands with their handlers in VideoAdController, the
 * models behind their interfaces, and the controller with its mediator. Callers depend on the
 * commands and interfaces bound here, so another ad network or handler can be put in at this one
 * place.
 */
using Tessary.Client.Core.Phones.Bridges;

namespace Tessary.Client.Game.Shop.Videos;

public sealed class VideoAdConfiguration : AbstractPersistentSceneNodeConfigurationMapping
{
    protected override string SceneNodeName => "VideoAds";

    protected override void BindSignals()
    {
        Signal<VideoAdAvailabilityChangedSignal>().FiredBy<VideoAdModel>();
        Signal<VideoAdCreditsChangedSignal>().FiredBy<VideoAdModel>();
        Signal<VideoAdButtonVisibilityChangedSignal>();
    }

    protected override void BindCommands()
    {
        Command<VideoAdInitializeAdNetworkCommand>().To((VideoAdController c) => c.InitAdNetwork);
        Command<VideoAdShowVideoAdCommand>().To((VideoAdController c) => c.ShowVideo);
        Command<SaveGamePausedTimeCommand>().To((VideoAdController c) => c.SaveGamePausedTime);
        Command<RequestVideoAdFeaturesCommand>().To((VideoAdController c) => c.RequestFeatures);
        Command<VideoAdTrackVideoAdCommand>().To((VideoAdController c) => c.TrackVideoAd);
        Command<BuildersBonusHighlightClearedCommand>().To((VideoAdController c) => c.ClearBuildersBonusHighlight);
    }

    protected override void BindModels()
    {
        Model<PracticeVideos>().As<IRewardedVideoNetwork>();
        // Bound as itself too, because VideoAdDataProvider takes the concrete model to read its
        // state, while the controller and the buttons change it through IVideoAdManipulator.
        Model<VideoAdModel>().AsSelf().As<IVideoAdManipulator>();
        Model<VideoAdDataProvider>().As<IVideoAdDataProvider>();
        // The builders' bonus configs do not come from these two fillers; VideoAdController sets
        // them from a server reply.
        Model<VideoAdConfigModel>().As<IVideoAdConfigModelManipulator>().As<IVideoAdConfigDataProvider>()
            .FilledBy<VideoAdCityIncidentsStaticDataController>().FilledBy<VideoAdRewardsStaticDataController>();
    }

    protected override void BindControllers()
    {
        Controller<VideoAdController>();
        CreateListenerSceneNode().Add<VideoAdMediator>();
    }
}
