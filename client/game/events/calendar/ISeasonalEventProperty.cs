namespace Tessary.Client.Game.Events.Calendar;

/// <summary>What only some kinds of event have.</summary>
public interface ISeasonalEventProperty;
