/*
 * Keeps a side panel crystal, its marker on the bar and the shared reward bubble in step with the
 * progress. Setup supplies the crystal and bubble, and Refresh then runs on every ranking or guild
 * change. The crystal that is next moves the bubble to itself, while the others offer their
 * rewards as a tooltip on click.
 */
using Tessary.Client.Game.Fellowships;
using Tessary.Client.Game.Social.Rankings;

namespace Tessary.Client.Game.Spire.Progress;

public sealed class SpireProgressBarMarkerView : AbstractCrystalView
{
    [Wired] private readonly Node lockedMarker = null!, availableMarker = null!, reachedMarker = null!, miniCrystal = null!;

    public override void SetState(SpireCrystalState state, bool isNextCrystal)
    {
        lockedMarker.SetActive(state == SpireCrystalState.Locked);
        availableMarker.SetActive(state == SpireCrystalState.Available);
        reachedMarker.SetActive(state == SpireCrystalState.Reached);
        // Independent of the state: the next crystal can be locked, or available if only the
        // player's encounters are missing.
        miniCrystal.SetActive(isNextCrystal);
    }
}

/// <summary>A crystal beside the progress bar in the side panel, with its marker on the bar.</summary>
public sealed class SpireSidePanelCrystalMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly SpireSidePanelCrystalView crystalView = null!;
    [Wired] private readonly SpireProgressBarMarkerView markerView = null!;
    [Wired] private readonly CrystalRewardTooltip rewardTooltip = null!;

    [Inject] private readonly ISpireMultiplayerDataProvider progress = null!;

    /// <summary>
    /// Null until Setup has run. Signals can arrive earlier, and Refresh then returns before it
    /// touches the bubble, which is set together with this field.
    /// </summary>
    private ISpireCrystalConfig? crystal;
    private SpireCrystalRewardBubbleMediator bubble = null!;

    /// <param name="rewardBubble">The bubble that shows the rewards of the next crystal. All crystals share it.</param>
    public void Setup(ISpireCrystalConfig spireCrystalConfig, SpireCrystalRewardBubbleMediator rewardBubble)
    {
        crystal = spireCrystalConfig;
        bubble = rewardBubble;
        rewardTooltip.SetParam(spireCrystalConfig);
        crystalView.SetOnClick(rewardTooltip.ShowTooltip);
        markerView.SetOnClick(rewardTooltip.ShowTooltip);
        Refresh();
    }

    [Inject]
    private void Initialize(SpireRankingUpdatedSignal rankingUpdated, OwnGuildChangedSignal guildChanged)
    {
        Subscribe(rankingUpdated, Refresh);
        Subscribe(guildChanged, Refresh);
    }

    private void Refresh()
    {
        if (crystal is null)
            return;
        var state = progress.GetCrystalState(crystal.Level, crystal.PointId);
        // Compares a count with an index: when both the player and the fellowship have completed
        // two crystals, the one with Index 2 is next.
        var isNext = progress.GetLeastCrystalProgressForPlayerOrFellowship() == crystal.Index;
        crystalView.SetState(state, isNext);
        markerView.SetState(state, isNext);
        // The bubble already shows the next crystal's rewards, so its tooltip is switched off.
        rewardTooltip.Enabled = !isNext;
        // Called for crystals that are not next as well, so that the bubble also disappears when
        // the spire is finished and no crystal claims it.
        bubble.UpdateVisibility();
        if (isNext)
            bubble.SetupBubble(crystal, Node.Position);
    }
}
