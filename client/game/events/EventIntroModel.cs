/*
 * Keeps the intro texts of events, keyed by type and subtype. AddIntroData fills the dictionary,
 * GetEventIntroData reads from it, and Invalidate empties it, after which lookups return null
 * until texts are added again.
 */
using Tessary.Client.Game.Events.Calendar;

namespace Tessary.Client.Game.Events;

public interface IEventIntroModelSetter
{
    /// <summary>Does nothing if the event has an intro already.</summary>
    void AddIntroData(EventIntroData data);
}

public interface IEventIntroModelDataProvider
{
    /// <summary>Returns the texts of the window that announces an event.</summary>
    EventIntroData? GetEventIntroData(string eventType, string eventSubType);
}

public sealed class EventIntroModel : InvalidatableModel, IEventIntroModelDataProvider, IEventIntroModelSetter
{
    /// <summary>
    /// The key takes EventIntroData.Type, so currency events share one type here and differ only by
    /// subtype.
    /// </summary>
    private readonly Dictionary<(string Type, string SubType), EventIntroData> eventIntroDatas = [];

    public void AddIntroData(EventIntroData data) => eventIntroDatas.TryAdd((data.Type, data.SubType), data);

    public EventIntroData? GetEventIntroData(string eventType, string eventSubType)
    {
        // For these types the type also serves as the subtype: a SPIRE event of any subtype finds
        // only the entry stored under (SPIRE, SPIRE).
        var isThemeless = eventType
            is SeasonalEventType.FELLOWSHIP_ADVENTURE or SeasonalEventType.CHALLENGE_EVENT or SeasonalEventType.SPIRE;
        return eventIntroDatas.GetValueOrDefault((eventType, isThemeless ? eventType : eventSubType));
    }

    public override void Invalidate() => eventIntroDatas.Clear();
}
