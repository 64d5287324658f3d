namespace Tessary.Client.Game.City.Seasons;

/// <summary>The device's local date.</summary>
public interface IDateTimeProvider
{
    DateTime Now { get; }

    DateTime Today { get; }
}
