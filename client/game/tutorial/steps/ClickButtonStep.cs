/*
 * Waits until a usable button is found under the key, then limits input to its rectangle until its
 * click count rises. PrepareForUserInteraction stores the button on which the checks for success
 * and for a lost target rely, and disables the scroll lists around it. Cleanup enables those lists
 * again. Subclasses choose another target by overriding Key or FindButton.
 */
using Tessary.Client.Game.Tutorial.Registry;

namespace Tessary.Client.Game.Tutorial.Steps;

/// <summary>The player clicks a control that is registered under a key.</summary>
public class ClickButtonStep(TutorialHelpers helpers, string key, TutorialRegistryCategory<Node>? category = null)
    : TutorialStep(helpers)
{
    private readonly TutorialRegistryCategory<Node> category = category ?? TutorialRegistry.SceneNodes;

    private Button? button;
    /// <summary>
    /// Clicks from before the step must not count. If the button had 3 clicks, the step is done at
    /// the fourth.
    /// </summary>
    private int clicksBefore;
    private List<ScrollView> lockedLists = [];

    /// <summary>Whether the highlight is a circle, not a rounded rectangle.</summary>
    public bool IsRound { get; init; }

    protected virtual string Key => key;

    protected override bool IsReady => FindButton() is { IsActiveAndEnabled: true, IsInteractable: true };

    protected override bool IsDone => button is not null && button.ClickCount > clicksBefore;

    /// <summary>
    /// Searches again, because another node may have become the first visible one under the key.
    /// The stored button then no longer counts as the target.
    /// </summary>
    protected override bool IsTargetThere => button.OrNull() is { IsActiveAndEnabled: true } && button == FindButton();

    protected override bool CanContinueAnywhere => Key == TutorialConsts.ButtonKeys.FullScreen;

    protected override Vector2 ArrowPosition => button.OrNull() is { } target ? ScreenRectOf(target.Node).Center : default;

    public override void Cleanup()
    {
        base.Cleanup();
        // Reverts what PrepareForUserInteraction switched on, so the graphic takes raycasts only
        // during the step.
        if (CanContinueAnywhere)
            GraphicOf(button)?.RaycastTarget = false;
        lockedLists.ForEach(list => list.OrNull()?.Enabled = true);
        lockedLists = [];
    }

    protected override void PrepareForUserInteraction()
    {
        // Needs a button to exist, which IsReady has to confirm first.
        button = FindButton()!;
        clicksBefore = button.ClickCount;
        LockLists(button.Node);
        var mask = Helpers.ScreenMask;
        if (CanContinueAnywhere)
            GraphicOf(button)?.RaycastTarget = true;
        else
            mask.ShowMask(
                () => button.IsAlive() ? ScreenRectOf(button.Node) : default,
                IsRound ? mask.CircleTexture : mask.RoundedRectangleTexture, TutorialConsts.WaitTimeForScreenMask);
        // The rectangle is computed at each call, so the open area follows a button that moves.
        mask.RestrictInput(
            () => button.IsAlive() ? ScreenRectOf(button.Node) : default, button.Node.GetInParents<Canvas>()?.Root);
    }

    /// <summary>The first visible button that is registered under the key.</summary>
    protected virtual Button? FindButton() =>
        category.GetAll(Key).FirstOrDefault(static node => node.IsActiveInHierarchy)?.GetInChildren<Button>();

    private static Graphic? GraphicOf(Button? button) => button.OrNull()?.Node.Get<Graphic>();

    private static Rect ScreenRectOf(Node node)
    {
        var rect = node.WorldRect;
        // Converts both corners through the canvas. Without a canvas, the world rectangle is used
        // as it is.
        return node.GetInParents<Canvas>() is { } canvas
            ? Rect.FromMinMax(canvas.WorldToScreen(rect.Min), canvas.WorldToScreen(rect.Max))
            : rect;
    }

    // Scrolls to the target, and locks the lists that contain it. Otherwise the mouse wheel could move the target out of sight.
    private void LockLists(Node target)
    {
        for (var node = target.Parent; node is not null; node = node.Parent)
        {
            // A list that is already disabled is not recorded, so Cleanup does not enable it by
            // mistake. The walk continues to the root, because lists can be nested.
            if (node.Get<ScrollView>() is not { Enabled: true } list)
                continue;
            list.Reveal(target);
            list.Enabled = false;
            lockedLists.Add(list);
        }
    }
}
