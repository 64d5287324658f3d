using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Buildings.Manipulations;

public interface IValueManipulationPropertyFactory
{
    /// <summary>None, and reported, for an unknown processor.</summary>
    /// <exception cref="FormatException">The path does not name the product or resource that its processor needs.</exception>
    AbstractValueManipulationProperty? GetProperty(ManipulatedPropertyVO vo, IValueManipulationAction action);
}
