/*
 * Subscribes to the server's list of building changes, turns each record into an entry with its
 * properties, and hands the whole list to the setter.
 */
using Tessary.Api.Records;
using Tessary.Api.Services;

namespace Tessary.Client.Game.Buildings.Manipulations;

/// <summary>Receives temporary changes to buildings from the server. Each message replaces all earlier changes.</summary>
public sealed class ValueManipulationController(
    IValueManipulationSetter setter, IValueManipulationActionFactory actions, IValueManipulationPropertyFactory properties)
    : QuorController
{
    private const string HANDLER_TYPE_ENTITY_CONFIG = "entityConfig";

    protected override void SubscribeToBus() =>
        Subscribe<ResponseValueManipulationServiceGetValueManipulations>(OnGetValueManipulations);

    private static ValueManipulationEntryType TypeOf(string handler)
    {
        if (handler == HANDLER_TYPE_ENTITY_CONFIG)
            return ValueManipulationEntryType.ENTITY_CONFIG;

        // An unknown handler is reported but doesn't stop the message. Its entry gets the type
        // UNKNOWN, which the model doesn't store.
        ErrorTracking.RecordException("UnknownValueManipulationEntryType", $"Could not handle entry type: {handler}");
        return ValueManipulationEntryType.UNKNOWN;
    }

    /// <summary>
    /// A response without data gives an empty list, which removes the earlier changes. The list is
    /// complete before the setter runs, so an exception while building an entry leaves the earlier
    /// changes in place.
    /// </summary>
    private void OnGetValueManipulations(ResponseValueManipulationServiceGetValueManipulations response) =>
        setter.SetManipulationEntries([.. (response.ResponseData ?? []).Select(CreateEntry)]);

    private ValueManipulationEntry CreateEntry(ManipulationVO vo)
    {
        // GetProperty returns null for an unknown processor, and OfType below drops those nulls.
        // An unknown action throws instead.
        var built = (vo.manipulations ?? []).Select(each => properties.GetProperty(each, actions.GetPropertyAction(each.action)));
        return new ValueManipulationEntry(TypeOf(vo.handler), vo.target, [.. built.OfType<AbstractValueManipulationProperty>()]);
    }
}
