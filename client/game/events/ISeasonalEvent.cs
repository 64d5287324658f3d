namespace Tessary.Client.Game.Events;

public interface ISeasonalEvent
{
    /// <summary>The theme of the event, which is also the tag of its bundles.</summary>
    string SubType { get; }

    /// <summary>"coming", "new", "running" or "end", among others.</summary>
    string State { get; }

    /// <summary>In seconds.</summary>
    int RemainingTime { get; }
}
