namespace Tessary.Client.Game.Hud.Help;

[Place(117)]
public sealed class HelpStaticDataConfiguration : QuorConfigurationMapping
{
    protected override void BindModels() => Model<HelpStaticDataModel>().As<IHelpScreenStaticDataProvider>()
        .As<IHelpScreenStaticDataSetter>().FilledBy<FeaturesHelpStaticDataController>();
}
