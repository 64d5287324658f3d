/*
 * Holds one event's data as given at construction. The remaining seconds become a fixed end point
 * on the game clock, so RemainingTime counts down by itself.
 */
namespace Tessary.Client.Game.Events;

public sealed class SeasonalEvent(int remainingTime, IReadOnlyList<ISeasonalEventProperty> properties) : ISeasonalEvent
{
    /// <summary>
    /// With the clock at 100 and 60 seconds remaining this is 160. RemainingTime then gives 30 at
    /// clock 130, and 0 from 160 on.
    /// </summary>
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
