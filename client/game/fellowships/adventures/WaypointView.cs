namespace Tessary.Client.Game.Fellowships.Adventures;

/// <summary>The marker of a waypoint on the map. The name of its node is the id of the waypoint.</summary>
public sealed class WaypointView : Component
{
    private static readonly AnimatorKey Finished = "Finished", Active = "Active";

    [Wired] private readonly Image nodeImage = null!, stumpImage = null!, checkmarkImage = null!;
    [Wired] private readonly Animator animator = null!;
    [Wired] private readonly Node selectedPathIndicator = null!;
    [Wired] private readonly Button button = null!;

    public event Action<WaypointView>? Clicked;

    public string WaypointId => Node.Name;

    /// <param name="stump">The base of the marker if several paths meet at the waypoint; null for other waypoints.</param>
    public void SetSprites(Sprite? marker, Sprite? stump, Sprite? checkmark)
    {
        nodeImage.Sprite = marker;
        stumpImage.Sprite = stump;
        checkmarkImage.Sprite = checkmark;
        stumpImage.Node.SetActive(stump is not null);
    }

    public void SetState(WaypointState state)
    {
        animator.SetBool(Active, state == WaypointState.UNLOCKED);
        animator.SetBool(Finished, state == WaypointState.COMPLETED);
    }

    public void SetOnSelectedPath(bool isOnPath) => selectedPathIndicator.SetActive(isOnPath);

    protected override void OnStart() => button.Clicked += () => Clicked?.Invoke(this);
}
