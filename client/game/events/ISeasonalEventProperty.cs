namespace Tessary.Client.Game.Events;

/// <summary>What only some kinds of event have.</summary>
public interface ISeasonalEventProperty;
