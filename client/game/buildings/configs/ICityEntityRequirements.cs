using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Configs;

/// <summary>What building or upgrading takes.</summary>
public interface ICityEntityRequirements
{
    int Chapter { get; }

    /// <summary>What is paid. Population, culture and provided resources are only occupied and are not in here.</summary>
    ResourceCollection Costs { get; }

    Resource Population { get; }

    Resource Culture { get; }

    Resource Prestige { get; }

    /// <summary>What the building occupies of the resources that other buildings provide.</summary>
    ResourceCollection ProvisionResources { get; }

    string? ConnectionStrategyId { get; }

    /// <summary>The builders that are busy meanwhile.</summary>
    int Workers { get; }

    ICityEntityRequirements GetManipulatedClone(ResourceCollection costs);
}
