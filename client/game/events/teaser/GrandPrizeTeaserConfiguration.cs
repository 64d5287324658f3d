/*
 * Binds GrandPrizeTeaserConfigFactory to its interface, so that other classes can ask for the
 * interface alone.
 */
namespace Tessary.Client.Game.Events.Teaser;

public sealed class GrandPrizeTeaserConfiguration : QuorConfigurationMapping
{
    protected override void BindModels() => Model<GrandPrizeTeaserConfigFactory>().As<IGrandPrizeTeaserConfigFactory>();
}
