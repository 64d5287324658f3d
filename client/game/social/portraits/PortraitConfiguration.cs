namespace Tessary.Client.Game.Social.Portraits;

[Place(33, 2)]
public sealed class PortraitConfiguration : QuorConfigurationMapping
{
    protected override void BindModels() => Model<PortraitAssetProvider>().As<IPortraitAssetProvider>();
}
