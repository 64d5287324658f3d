namespace Tessary.Client.Core.Frame.Rating;

/// <summary>Leads to the game's page in the store it came from.</summary>
public interface IMobileStoreUrlHandler
{
    void ShowRating();

    void OpenStore();
}

/// <summary>A desktop has no store app and no review prompt, so both lead to the game's web page.</summary>
public sealed class DesktopStoreHandler : IMobileStoreUrlHandler
{
    private const string STORE_WEB_URL = "https://www.tessary.example/download";

    public void ShowRating() => OpenStore();

    public void OpenStore() => Stage.Current.Get<HostDevice>().OpenAddress(STORE_WEB_URL);
}

public sealed class RatingConfiguration : QuorConfigurationMapping
{
    protected override void BindCommands()
    {
        Command<RatingOpenDiscordCommand>().To((RatingController c) => c.OpenDiscord);
        Command<RatingOpenStoreCommand>().To((RatingController c) => c.ShowRating);
        Command<RatingOpenSupportCommand>().To((RatingController c) => c.OpenSupport);
        Command<RatingDismissedCommand>().To((RatingController c) => c.Dismiss);
        Command<RatingAppRatingOpenedCommand>().To((RatingController c) => c.LogAppRatingOpened);
        Command<RatingRemindMeLaterCommand>().To((RatingController c) => c.RemindMeLater);
    }

    protected override void BindModels()
    {
        Model<RatingModelDataProvider>().As<IRatingModelDataProvider>().As<IRatingModelSetter>(onlyFor: typeof(RatingController));
        Model<DesktopStoreHandler>().As<IMobileStoreUrlHandler>();
    }

    protected override void BindControllers() => Controller<RatingController>();
}
