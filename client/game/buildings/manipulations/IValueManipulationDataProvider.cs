using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Manipulations;

/// <summary>Buildings as the server has changed them for a while, as during a sale.</summary>
public interface IValueManipulationDataProvider
{
    /// <summary>Whether the server sent changes for the building, be they valid now or not.</summary>
    bool IsManipulated(ICityEntityConfig config);

    /// <summary>None unless <see cref="IsManipulated"/>.</summary>
    ICityEntityConfig? GetManipulatedConfig(ICityEntityConfig config);

    /// <inheritdoc cref="GetManipulatedConfig"/>
    IEntityProduct? GetManipulatedProduct(ICityEntityConfig config, IEntityProduct product);

    bool IsProductManipulated(ICityEntityConfig config, IEntityProduct product);
    bool IsProductRevenueManipulated(ICityEntityConfig config, IEntityProduct product);
    bool IsProductProductionTimeManipulated(ICityEntityConfig config, IEntityProduct product);
    bool IsRequirementsResourceManipulated(ICityEntityConfig config, ResourceType type);

    /// <summary>Applies any entry to the table's configuration of that id, never on top of an earlier manipulation.</summary>
    ICityEntityConfig ManipulateConfig(ICityEntityConfig config, IValueManipulationEntry entry);
}
