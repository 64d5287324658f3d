namespace Tessary.Client.Game.Social.Portraits;

public sealed class PortraitConfiguration : QuorConfigurationMapping
{
    protected override void BindModels() => Model<PortraitAssetProvider>().As<IPortraitAssetProvider>();
}
