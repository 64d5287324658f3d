using System.Globalization;
using System.Text.RegularExpressions;
using Tessary.Api.Records;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Manipulations;

public interface IValueManipulationPropertyFactory
{
    /// <summary>Creates a change, such as a lower price, from the server's data. Returns null if its kind is unknown.</summary>
    /// <exception cref="FormatException">The data does not say which product or resource to change.</exception>
    AbstractValueManipulationProperty? GetProperty(ManipulatedPropertyVO vo, IValueManipulationAction action);
}

public sealed partial class ValueManipulationPropertyFactory : IValueManipulationPropertyFactory
{
    [GeneratedRegex("products__product__([0-9]+)")]
    private static partial Regex ProductPath { get; }

    [GeneratedRegex(@"requirements__resources__(\w+)")]
    private static partial Regex CostPath { get; }

    public AbstractValueManipulationProperty? GetProperty(ManipulatedPropertyVO vo, IValueManipulationAction action)
    {
        AbstractValueManipulationProperty? property = vo.processor switch
        {
            "productsRevenue" => new ProductsRevenueValueManipulationProperty(vo.value, action, OptionOf(vo)),
            "productsProductionTime" => new ProductsProductionTimeManipulationProperty(vo.value, action, OptionOf(vo)),
            "requirementsResources" =>
                new RequirementsManipulationProperty(ResourceType.GetResourceTypeForString(Read(CostPath, vo)), vo.value, action),
            _ => null,
        };
        if (property is null)
        {
            ErrorTracking.RecordException("NotSupportedPropertyProcessor", $"Processor '{vo.processor}' is not supported");
            return null;
        }

        property.ValidFrom = vo.validFrom.ConvertFromServerTimeStamp();
        property.ValidTo = vo.validTo.ConvertFromServerTimeStamp();
        return property;
    }

    // A path such as `products__product__0` counts the products from 0, but option ids count the products from 1.
    private static int OptionOf(ManipulatedPropertyVO vo) => int.Parse(Read(ProductPath, vo), CultureInfo.InvariantCulture) + 1;

    private static string Read(Regex path, ManipulatedPropertyVO vo) => path.Match(vo.property ?? "") is { Success: true } match
        ? match.Groups[1].Value
        : throw new FormatException($"'{vo.property}' is no path for the processor '{vo.processor}'.");
}
