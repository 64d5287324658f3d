namespace Tessary.Client.Core.Frame.Tracking.Counters;

/// <summary>Sends the name of an event and a number to the server of the current world.</summary>
public sealed class TrackCustomEventCommand : Command<string, double>;
