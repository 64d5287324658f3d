namespace Tessary.Client.Game.Events;

/// <summary>A timed event as the server last described it. A change makes a new one with the same id.</summary>
public interface ISeasonalEvent
{
    /// <summary>The theme of the event, which is also the tag of its bundles; a tournament's is the name of its good.</summary>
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
