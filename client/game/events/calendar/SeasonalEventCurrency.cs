/*
 * Describes an event's currency for display and links it to a resource type. The values are read
 * once from the server's record in the constructor and do not change afterwards.
 */
using Tessary.Api.Records;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Events.Calendar;

public interface ISeasonalEventCurrency
{
    /// <summary>Null if the server sent no id for the currency.</summary>
    ResourceType? ResourceType { get; }

    string Name { get; }

    string Description { get; }
}

public sealed class SeasonalEventCurrency : ISeasonalEventCurrency
{
    public SeasonalEventCurrency(EventCurrencyVO vo)
    {
        Name = vo.name;
        Description = vo.description;
        // An id that matches no resource type leaves this null and is recorded, but the currency
        // is still created with its name and description.
        ResourceType = ResourceType.GetResourceTypeForString(vo.id);
        if (ResourceType is null)
            ErrorTracking.RecordException("EventCurrencyNotFound", $"Event currency not found for id: {vo.id}");
    }

    public ResourceType? ResourceType { get; }

    public string Name { get; }

    public string Description { get; }
}
