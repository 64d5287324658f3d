/*
 * Binds the challenge's models and controller, and gives the raw config getter to
 * ChallengeEventDataProvider only, so that other classes go through its check of the config id.
 */
namespace Tessary.Client.Game.Events.Challenges;

public sealed class ChallengeEventConfiguration : QuorConfigurationMapping
{
    protected override void BindModels()
    {
        Model<ChallengeEventDataProvider>().As<IChallengeEventDataProvider>();
        Model<ChallengeEventConfigModel>().As<IChallengeEventConfigSetter>()
            .As<IChallengeEventConfigGetter>(onlyFor: typeof(ChallengeEventDataProvider));
    }

    protected override void BindControllers() => Controller<ChallengeEventController>();
}
