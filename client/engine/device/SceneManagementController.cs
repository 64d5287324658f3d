/*
 * Forwards the stage's scene events to the two signals while the controller is subscribed.
 */
namespace Tessary.Client.Engine.Device;

/// <summary>Fires a signal whenever a scene was loaded or unloaded.</summary>
public sealed class SceneManagementController(SceneLoadedSignal.Trigger loaded, SceneUnloadedSignal.Trigger unloaded)
    : QuorController
{
    /// <summary>
    /// Held in a field so that unsubscribing reaches the same SceneSet that was subscribed to.
    /// </summary>
    private readonly SceneSet scenes = Stage.Current.Scenes;

    protected override void SubscribeToBus()
    {
        scenes.SceneLoaded += loaded.Fire;
        scenes.SceneUnloaded += unloaded.Fire;
    }

    protected override void UnsubscribeFromBus()
    {
        // Delegates made from the same method and target are equal, so this removes the handler
        // added above.
        scenes.SceneLoaded -= loaded.Fire;
        scenes.SceneUnloaded -= unloaded.Fire;
    }
}
