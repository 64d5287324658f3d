namespace Tessary.Client.Game.Events.Calendar;

/// <summary>An event that runs for a limited time. If the server changes an event, a new object replaces the old one.</summary>
public interface ISeasonalEvent
{
    /// <summary>The event's theme. The theme of a tournament is a resource, such as marble.</summary>
    string SubType { get; }

    /// <summary>One of the types in <see cref="SeasonalEventType"/>.</summary>
    string Type { get; }

    CurrencyEventType CurrencyEventType { get; }

    /// <summary>One of the states in <see cref="SeasonalEventState"/>.</summary>
    string State { get; }

    string Name { get; }

    /// <summary>The number of seconds until the event starts or, after the start, until the event ends. Never below 0.</summary>
    int RemainingTime { get; }

    int EventId { get; }

    T? GetProperty<T>() where T : class, ISeasonalEventProperty;
}

public sealed class SeasonalEvent(int remainingTime, IReadOnlyList<ISeasonalEventProperty> properties) : ISeasonalEvent
{
    private readonly int timeDone = GameClock.TimeSinceStart + remainingTime;

    public required string SubType { get; init; }

    public required string Type { get; init; }

    public CurrencyEventType CurrencyEventType { get; init; }

    public required string State { get; init; }

    public required string Name { get; init; }

    public int EventId { get; init; }

    public int RemainingTime => Math.Max(timeDone - GameClock.TimeSinceStart, 0);

    public T? GetProperty<T>() where T : class, ISeasonalEventProperty => properties.OfType<T>().FirstOrDefault();

    public override string ToString() => $"SubType: {SubType}, Type: {Type}, CurrencyEventType: {CurrencyEventType}, "
        + $"State: {State}, Name: {Name}, RemainingTime: {RemainingTime}, EventId: {EventId}";
}
