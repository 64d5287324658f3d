namespace Tessary.Client.Game.Quests.Seasons;

/// <summary>The device's local date.</summary>
public interface IDateTimeProvider
{
    DateTime Now { get; }

    DateTime Today { get; }
}
