namespace Tessary.Client.Core.Frame.Entry;

/// <summary>The only thing in the first scene: goes on to the main scene, by way of the upgrade if one is due.</summary>
public sealed class EntryPoint : Component
{
    protected override void OnWake() =>
        SceneManager.LoadScene(UpgradeGameManager.IsUpgradeRequired() ? SceneNames.Upgrade : SceneNames.Main);
}
