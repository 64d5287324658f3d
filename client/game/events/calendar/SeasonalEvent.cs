namespace Tessary.Client.Game.Events.Calendar;

/// <summary>A timed event as the server last described it. A change makes a new one with the same id.</summary>
public interface ISeasonalEvent
{
    /// <summary>
    /// The theme of the event, which is also the tag of its asset bundles. For a tournament, the id of the good after which the
    /// tournament is named.
    /// </summary>
    string SubType { get; }

    /// <inheritdoc cref="SeasonalEventType"/>
    string Type { get; }

    CurrencyEventType CurrencyEventType { get; }

    /// <inheritdoc cref="SeasonalEventState"/>
    string State { get; }

    string Name { get; }

    /// <summary>Seconds until it starts or, once it has, until it ends; never below 0.</summary>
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
