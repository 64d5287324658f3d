namespace Tessary.Client.Game.Spire;

public interface IMysteryChestReminderHandler
{
    /// <summary>
    /// Runs the action that leaves the level, unless mystery chests would be left behind; then the player is told instead.
    /// </summary>
    void Remind(Action action);
}
