namespace Tessary.Client.Game.Hud.Offers;

/// <summary>
/// A button that reminds the player to choose a name or a password. Despite the class's name, the button has nothing to do with
/// races.
/// </summary>
public sealed class RaceNotificationMediator : Component
{
    [Wired] private readonly Button playerButton = null!;
    [Wired] private readonly Text label = null!;

    /// <summary>Replaces the button's former caption and action.</summary>
    public void Setup(string caption, Action buttonAction)
    {
        label.Key = null;
        label.Text = caption;
        playerButton.RemoveAllListeners();
        playerButton.Clicked += buttonAction;
    }
}
