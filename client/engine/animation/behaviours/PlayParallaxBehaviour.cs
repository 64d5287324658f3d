namespace Tessary.Client.Engine.Animation.Behaviours;

/// <summary>Scrolls a set of images for as long as its state lasts.</summary>
public sealed class PlayParallaxBehaviour : ManagerBehaviour<RawImageManager>
{
    private RawImageManager? rawImageManager;

    public string RawImageSetName { get; set; } = "";

    public bool IsRunning { get; set; }

    public override void OnUpdate(Animator animator)
    {
        if (IsRunning)
            rawImageManager?.MoveLayers(RawImageSetName);
    }

    protected override void InternalOnStateEnter(RawImageManager manager) => rawImageManager = manager;
}
