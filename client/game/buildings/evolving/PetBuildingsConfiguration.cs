/*
 * Makes PetBuildingsDataProvider available to other code as IPetBuildingsDataProvider.
 */
namespace Tessary.Client.Game.Buildings.Evolving;

public sealed class PetBuildingsConfiguration : QuorConfigurationMapping
{
    protected override void BindModels() => Model<PetBuildingsDataProvider>().As<IPetBuildingsDataProvider>();
}
