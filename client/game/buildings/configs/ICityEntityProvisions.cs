using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Configs;

/// <summary>What a building provides for as long as it stands.</summary>
public interface ICityEntityProvisions
{
    ResourceCollection Resources { get; }

    /// <summary>An amount of 0 for a kind that is not provided.</summary>
    Resource GetResource(ResourceType resourceType);

    ICityEntityProvisions GetManipulatedClone(ResourceCollection resourceCollection);
}
