/*
 * Looks up an event's currency by resource type; the result can be null.
 */
using Tessary.Client.Game.Model.Resources;

namespace Tessary.Client.Game.Events;

public interface ICurrencyEventConfig
{
    ISeasonalEventCurrency? GetEventCurrency(ResourceType type);
}
