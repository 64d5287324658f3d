using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Population;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Requirements;

/// <summary>Checks whether the player meets a building's requirements. Pass null for a building without requirements.</summary>
public interface ICityEntityRequirementsDataProvider
{
    bool HasEnoughResources(ICityEntityRequirements? cityEntityRequirements);

    bool HasRequirementsExceedingResourceCaps(ICityEntityRequirements? cityEntityRequirements);

    bool HasEnoughCulture(ICityEntityRequirements? cityEntityRequirements);

    bool HasEnoughPopulation(ICityEntityRequirements? cityEntityRequirements);

    bool HasEnoughPrestige(ICityEntityRequirements? cityEntityRequirements);

    bool HasEnoughOfProvisionResources(ICityEntityRequirements? cityEntityRequirements);

    bool HasEnoughRelics(ICityEntityRequirements? cityEntityRequirements);

    bool HasEnoughWorkers(ICityEntityRequirements? cityEntityRequirements);
}

public sealed class CityEntityRequirementsDataProvider(
    IResourceModelDataProvider resources, ICultureModelDataProvider culture, IWorkersDataProvider workers)
    : ICityEntityRequirementsDataProvider
{
    public bool HasEnoughResources(ICityEntityRequirements? needs) =>
        needs is null || resources.HasEnoughResourcesFor(needs.Costs);

    public bool HasRequirementsExceedingResourceCaps(ICityEntityRequirements? needs) =>
        needs is not null && resources.HasRequirementsExceedingResourceCaps(needs.Costs);

    public bool HasEnoughCulture(ICityEntityRequirements? needs) =>
        needs is null || culture.HasEnoughCulture(needs.Culture.Value);

    public bool HasEnoughPopulation(ICityEntityRequirements? needs) => needs is null || Owns(needs.Population);

    public bool HasEnoughPrestige(ICityEntityRequirements? needs) => needs is null || Owns(needs.Prestige);

    public bool HasEnoughOfProvisionResources(ICityEntityRequirements? needs) =>
        needs is null || needs.ProvisionResources.All(Owns);

    public bool HasEnoughRelics(ICityEntityRequirements? needs) => needs is null || HasEnoughResources(needs) ||
        needs.Costs.Where(cost => ResourceType.Relics.ALL_RELICS.Contains(cost.Type)).All(resources.HasEnoughResourceFor);

    public bool HasEnoughWorkers(ICityEntityRequirements? needs) => needs is null || workers.GetFreeWorkers() >= needs.Workers;

    // A requirement of 0 is always met, even if the player's remaining amount is negative.
    private bool Owns(Resource needed) => needed.Value < 1 || resources.GetCurrentResources().HasResourceAmount(needed);
}
