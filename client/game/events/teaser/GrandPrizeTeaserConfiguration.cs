namespace Tessary.Client.Game.Events.Teaser;

[Place(144)]
public sealed class GrandPrizeTeaserConfiguration : QuorConfigurationMapping
{
    protected override void BindModels() => Model<GrandPrizeTeaserConfigFactory>().As<IGrandPrizeTeaserConfigFactory>();
}
