using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Manipulations;

/// <summary>
/// All changes to one building. Answers hold for the present moment; what nothing applies to comes back as the same object,
/// except a production.
/// </summary>
public interface IValueManipulationEntry
{
    /// <summary>The building's base name.</summary>
    string Target { get; }

    ValueManipulationEntryType Type { get; }
    IEntityProduct GetManipulatedProduct(IEntityProduct product);

    /// <summary>An option that the production lacks is added, starting from a copy of its first product.</summary>
    ICityEntityProduction GetManipulatedProduction(ICityEntityProduction production);

    ICityEntityRequirements GetManipulatedRequirements(ICityEntityRequirements requirements);
    ICityEntityProvisions GetManipulatedProvisions(ICityEntityProvisions provisions);
    int GetManipulatedEvolveStage(int stage);

    /// <summary>Whether the last computation may be out of date.</summary>
    bool HasDirtyPropertyTimeRanges();

    bool IsProductManipulated(IEntityProduct product);
    bool IsProductProductionTimeManipulated(IEntityProduct product);

    /// <summary>Only a change of the amount counts, not one of the kind.</summary>
    bool IsProductRevenueManipulated(IEntityProduct product);

    bool IsRequirementsResourceManipulated(ResourceType type);
}
