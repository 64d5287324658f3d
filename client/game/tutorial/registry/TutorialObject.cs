namespace Tessary.Client.Game.Tutorial.Registry;

/// <summary>Lets the tutorial find the node of this component by a key.</summary>
public sealed class TutorialObject : Component
{
    [Wired]
    public string Key { get; set; } = "";

    protected override void OnWake() => TutorialRegistry.SceneNodes.Register(Key, Node);

    protected override void OnDestroy() => TutorialRegistry.SceneNodes.Unregister(Key, Node);
}
