namespace Tessary.Client.Game.Buildings.Requirements;

/// <summary>Holds requirements against what the player has. Absent requirements are always met.</summary>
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
