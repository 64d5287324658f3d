namespace Tessary.Client.Game.Events;

public interface ISeasonalEvent;
