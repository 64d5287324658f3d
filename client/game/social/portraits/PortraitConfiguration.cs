namespace Tessary.Client.Game.Social.Portraits;

[Place(94)]
public sealed class PortraitConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals() => Signal<NewPortraitsUnlockedSignal>().FiredBy<PortraitModel>();

    protected override void BindCommands() =>
        Command<SetPlayerPortraitCommand>().To((PlayerPortraitController c) => c.SetPlayerPortrait);

    protected override void BindModels()
    {
        Model<PortraitModel>().As<IPortraitDataProvider>().As<IPortraitModelSetter>()
            .FilledBy<PortraitStaticDataController>();
        Model<PortraitAssetProvider>().As<IPortraitAssetProvider>();
    }

    protected override void BindControllers() => Controller<PlayerPortraitController>();
}
