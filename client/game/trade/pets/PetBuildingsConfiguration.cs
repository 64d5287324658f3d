/*
 * Binds PetBuildingsDataProvider to the interface through which others query pet buildings.
 */
namespace Tessary.Client.Game.Trade.Pets;

[Place(126)]
public sealed class PetBuildingsConfiguration : QuorConfigurationMapping
{
    protected override void BindModels() => Model<PetBuildingsDataProvider>().As<IPetBuildingsDataProvider>();
}
