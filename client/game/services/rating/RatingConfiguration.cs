/*
 * Connects the rating feature: the popup executes commands, and the bindings here route them to
 * methods of RatingController. One model class serves both the reading and the writing interface.
 */
namespace Tessary.Client.Game.Services.Rating;

public sealed class RatingConfiguration : QuorConfigurationMapping
{
    protected override void BindCommands()
    {
        Command<RatingOpenDiscordCommand>().To((RatingController c) => c.OpenDiscord);
        // ShowRating also records that the player has rated.
        Command<RatingOpenStoreCommand>().To((RatingController c) => c.ShowRating);
        Command<RatingOpenSupportCommand>().To((RatingController c) => c.OpenSupport);
        Command<RatingDismissedCommand>().To((RatingController c) => c.Dismiss);
        Command<RatingAppRatingOpenedCommand>().To((RatingController c) => c.LogAppRatingOpened);
        Command<RatingRemindMeLaterCommand>().To((RatingController c) => c.RemindMeLater);
    }

    /// <summary>
    /// The setter is bound for RatingController only, so changes to the stored rating state go
    /// through the controller.
    /// </summary>
    protected override void BindModels() =>
        Model<RatingModelDataProvider>().As<IRatingModelDataProvider>().As<IRatingModelSetter>(onlyFor: typeof(RatingController));

    protected override void BindControllers() => Controller<RatingController>();
}
