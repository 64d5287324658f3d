namespace Tessary.Client.Core.Frame.Tracking.Counters;

/// <summary>Adds the value to the world's counter of that identifier.</summary>
public sealed class TrackCustomEventCommand : Command<string, double>;
