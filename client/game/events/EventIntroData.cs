using Tessary.Api.Records;
using Tessary.Client.Game.Events.Calendar;

namespace Tessary.Client.Game.Events;

public sealed class EventIntroData(EventIntroComponentVO vo)
{
    /// <summary>The event's type. Every kind of currency event has the same type.</summary>
    public string Type => SeasonalEventType.CURRENCY_EVENT_TYPES.Contains(vo.type) ? SeasonalEventType.CURRENCY_EVENT : vo.type;

    public string SubType => vo.subtype;

    public string Headline => vo.headline;

    public IReadOnlyList<string> Instructions => vo.instructions ?? [];
}
