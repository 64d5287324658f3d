namespace Tessary.Client.Core.Frame.Tracking.Counters;

/// <summary>Adds a number to one of the world's counters, which is given by its name.</summary>
public sealed class TrackCustomEventCommand : Command<string, double>;
