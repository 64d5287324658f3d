/*
 * Assigns the running spire's crystals to the markers wired in the panel and scrolls to the next
 * reward when the panel is opened. Markers and crystals are paired by order in OnStart. Scrolling
 * is requested by OnWillExpand and carried out either there or in OnEnable, whichever first finds
 * the panel active. The expand and collapse callbacks also keep the handle's open or close look in
 * step.
 */
using Tessary.Client.Game.Hud.SidePanels;

namespace Tessary.Client.Game.Spire.Progress;

/// <summary>The overview of the spire in the left side panel. It shows all levels, and the crystals beside them.</summary>
public sealed class SpireOverviewSidePanelMediator : AbstractSidePanelContent
{
    [Wired] private readonly SpireOverviewBackgroundMediator background = null!;
    [Wired] private readonly SpireCrystalRewardBubbleMediator rewardBubble = null!;
    [Wired] private readonly SpireSidePanelCrystalMediator[] markers = [];
    [Wired] private readonly SpireSidePanelFSPUnlockCrystalMediator[] fspUnlockMarkers = [];

    [Inject] private readonly ISpireCrystalModelDataProvider crystals = null!;
    [Inject] private readonly ISpireMultiplayerDataProvider progress = null!;

    /// <summary>
    /// Remembers a requested scroll until the panel is active. It is cleared when the scroll
    /// starts, so enabling the panel again without a new expansion keeps the player's scroll
    /// position.
    /// </summary>
    private bool shouldMoveToNextReward;

    public override string Title => this._("SPIRE|The Spire");

    /// <summary>
    /// Null if the panel has another kind of handle; the handle updates are then skipped.
    /// </summary>
    private SpireProgressPanelHandleMediator? Handle => HandleMediator as SpireProgressPanelHandleMediator;

    public override void OnWillExpand(SidePanelContentId contentId)
    {
        base.OnWillExpand(contentId);
        if (contentId != SidePanelContentId.SPIRE_PROGRESS)
            return;
        shouldMoveToNextReward = true;
        if (IsActiveAndEnabled)
            MoveToNextReward();
    }

    public override void OnDidExpand(SidePanelContentId contentId)
    {
        base.OnDidExpand(contentId);
        // Another content may have expanded instead, in which case the handle must still offer to
        // open this one.
        if (contentId == SidePanelContentId.SPIRE_PROGRESS)
            Handle?.SetHandleClose();
        else
            Handle?.SetHandleOpen();
    }

    public override void OnDidCollapse(SidePanelContentId contentId)
    {
        base.OnDidCollapse(contentId);
        Handle?.SetHandleOpen();
    }

    protected override void OnStart()
    {
        var ordered = crystals.GetOrderedCrystals();
        // The two marker arrays are checked separately, so a wrong count in one does not stop the
        // other from being set up.
        if (ordered.Count == fspUnlockMarkers.Length)
        {
            foreach (var (marker, crystal) in fspUnlockMarkers.Zip(ordered))
                marker.Setup(crystal);
        }
        else
        {
            Array.ForEach(fspUnlockMarkers, marker => marker.Node.SetActive(false));
            Report("FSPUnlockButtonsUnexpectedCrystalsAmount", fspUnlockMarkers.Length);
        }

        if (ordered.Count == markers.Length)
        {
            foreach (var (marker, crystal) in markers.Zip(ordered))
                marker.Setup(crystal, rewardBubble);
        }
        else
        {
            Report("UnexpectedCrystalsAmount", markers.Length);
        }

        void Report(string key, int supported) =>
            ErrorTracking.RecordException(key, $"There were {ordered.Count} given but only {supported} supported");
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        MoveToNextReward();
    }

    private void MoveToNextReward()
    {
        if (!shouldMoveToNextReward)
            return;
        shouldMoveToNextReward = false;
        StartRoutine(SnapOnceLaidOut());
    }

    private IEnumerator SnapOnceLaidOut()
    {
        // The marker's world position is only usable after layout, so the snap waits for the end
        // of the frame.
        yield return WaitForEndOfFrame.Instance;
        // The number of completed crystals is also the index of the next marker. It is capped for
        // a finished spire: with 9 markers and 9 completed crystals, index 9 would be out of
        // range, so marker 8 is used.
        if (markers.Length > 0)
            background.SnapTo(
                markers[Math.Min(progress.GetLeastCrystalProgressForPlayerOrFellowship(), markers.Length - 1)]
                    .Node.ToWorld(Vector2.Zero));
    }
}
