namespace Tessary.Client.Game.Events;

public interface ISeasonalEvent
{
    /// <summary>The theme of the event, which is also the tag of its bundles.</summary>
    string SubType { get; }
}
