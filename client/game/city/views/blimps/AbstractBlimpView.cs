/*
 * Scales a notice for its canvas, plays its animation and removes it. Setup must come first,
 * because the other methods use the canvas that it stores.
 */
namespace Tessary.Client.Game.City.Views.Blimps;

/// <summary>Shows a short notice, called a blimp. Plays the blimp's animation once, and then destroys its canvas.</summary>
public abstract class AbstractBlimpView<T> : Component where T : IBlimp
{
    private const string PLAY_BLIMP_ANIMATION_TRIGGER = "PlayBlimpAnimation", PLAY_BLIMP_ANIMATION_STATE_DONE = "Done";

    [Wired] private readonly Animator blimpAnimator = null!;

    private Canvas canvas = null!;

    /// <summary>
    /// Setup reads the scale, so a change must come before it. At 0.01, 100 units of the notice
    /// cover one unit of the world.
    /// </summary>
    public Vector2 WorldspaceBlimpScale { get; set; } = new(0.01f);

    public Vector2 ScreenspaceBlimpScale { get; set; } = new(1.1f);

    public virtual void Setup(T data, Canvas canvas)
    {
        this.canvas = canvas;
        Node.LocalScale = data.BlimpType == BlimpType.WorldSpace ? WorldspaceBlimpScale : ScreenspaceBlimpScale;
    }

    public void PlayBlimpAnimation() => StartRoutine(Play());

    public void SetSortingOrder(int order) => canvas.SortingOrder = order;

    private IEnumerator Play()
    {
        blimpAnimator.SetTrigger(PLAY_BLIMP_ANIMATION_TRIGGER);
        // Checks once per frame. The animator must reach this state, or the canvas stays.
        while (!blimpAnimator.IsIn(PLAY_BLIMP_ANIMATION_STATE_DONE))
            yield return null;
        canvas.Node.Destroy();
    }
}
