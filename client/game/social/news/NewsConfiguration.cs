/*
 * Wires the news feature: the controller carries out the commands for fetching and tracking, and
 * the model stores the news and fires the update signal.
 */
namespace Tessary.Client.Game.Social.News;

public sealed class NewsConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals() => Signal<NewsUpdatedSignal>().FiredBy<NewsModel>();

    protected override void BindCommands()
    {
        Command<FetchNewsCommand>().To((NewsController c) => c.FetchNews);
        Command<TrackNewsOpenCommand>().To((NewsController c) => c.TrackNewsOpen);
        Command<TrackNewsClickLinkCommand>().To((NewsController c) => c.TrackNewsClickLink);
    }

    protected override void BindModels()
    {
        Model<NewsThemeSpriteResolver>().As<INewsThemeSpriteResolver>();
        // One model serves both interfaces, but only the controller may get the setter, so other
        // classes can just read.
        Model<NewsModel>().As<INewsDataProvider>().As<INewsSetter>(onlyFor: typeof(NewsController));
    }

    protected override void BindControllers() => Controller<NewsController>();
}
