using Tessary.Client.Game.Events.Calendar;

namespace Tessary.Client.Game.Events;

public static class CurrencyEventTypeHelper
{
    /// <summary>The server's name for the event type. If there is none, reports an error and returns an empty string.</summary>
    public static string ToString(CurrencyEventType type)
    {
        switch (type)
        {
            case CurrencyEventType.THEATER:
                return SeasonalEventType.THEATER_EVENT;
            case CurrencyEventType.SHUFFLE:
                return SeasonalEventType.SHUFFLE_EVENT;
            case CurrencyEventType.TILE:
                return SeasonalEventType.TILE_EVENT;
            case CurrencyEventType.MERGE:
                return SeasonalEventType.MERGE_EVENT;
            default:
                ErrorTracking.RecordException(
                    "UnableToConvertEvent", $"Cannot convert event of type {type} to string. returning empty string");
                return "";
        }
    }
}
