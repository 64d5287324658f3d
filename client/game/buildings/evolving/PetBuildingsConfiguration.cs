namespace Tessary.Client.Game.Buildings.Evolving;

[Place(126)]
public sealed class PetBuildingsConfiguration : QuorConfigurationMapping
{
    protected override void BindModels() => Model<PetBuildingsDataProvider>().As<IPetBuildingsDataProvider>();
}
