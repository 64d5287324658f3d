namespace Tessary.Client.Game.Hud.Navigation;

/// <summary>A button of the row in the lower left corner.</summary>
public abstract class NavigationButton : SceneObjectWithSignalSubscriber
{
    /// <summary>Whether its badge is shown.</summary>
    public abstract bool HasIndicator();
}
