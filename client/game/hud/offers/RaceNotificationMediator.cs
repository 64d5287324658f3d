namespace Tessary.Client.Game.Hud.Offers;

/// <summary>A button that reminds the player of something left to do.</summary>
public sealed class RaceNotificationMediator : Component
{
    [Wired] private readonly Button playerButton = null!;
    [Wired] private readonly Text label = null!;

    /// <summary>Replaces what it said and did before.</summary>
    public void Setup(string caption, Action buttonAction)
    {
        (label.Key, label.Text) = (null, caption);
        playerButton.RemoveAllListeners();
        playerButton.Clicked += buttonAction;
    }
}
