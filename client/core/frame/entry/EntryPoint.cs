namespace Tessary.Client.Core.Frame.Entry;

/// <summary>
/// The only component of the first scene. Loads the main scene or, if files of an older version must be moved first, the upgrade
/// scene.
/// </summary>
public sealed class EntryPoint : Component
{
    protected override void OnWake() =>
        SceneManager.LoadScene(UpgradeGameManager.IsUpgradeRequired() ? SceneNames.Upgrade : SceneNames.Main);
}
