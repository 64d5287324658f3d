namespace Tessary.Client.Game.Trade.Pets;

[Place(125, 2)]
public sealed class PetBuildingsConfiguration : QuorConfigurationMapping
{
    protected override void BindModels() => Model<PetBuildingsDataProvider>().As<IPetBuildingsDataProvider>();
}
