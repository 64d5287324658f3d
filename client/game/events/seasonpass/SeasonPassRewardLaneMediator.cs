/*
 * Fills a recycled list with the season's levels and keeps it current. SetupUI must run first,
 * because it creates the adapter that later updates refill; until then updates do nothing. OnStart
 * centres the list on the player's level and wires the scroll button. The button depends on the
 * distance between the centred item and the next reward to claim, and is checked again when the
 * list moves or the reward dialog closes.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Lists;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Events.SeasonPass;

/// <summary>
/// The scrollable list of season levels. While the first reward to claim is far away, a button scrolls to that reward.
/// </summary>
public sealed class SeasonPassRewardLaneMediator : SceneObjectWithSignalSubscriber
{
    private const float CENTER_ANCHOR = 0.5f;
    /// <summary>
    /// Distance in list items that still counts as near; the button appears from 5 items on.
    /// </summary>
    private const int Far = 4;

    /// <summary>The templates for the list's entries, in the order of <c>SeasonPassLevelViewAdapter.ViewTypes</c>.</summary>
    [Wired] private readonly Template[] levelTemplates = [];
    [Wired] private readonly RecyclerScrollview scrollView = null!;
    [Wired] private readonly Button scrollBackButton = null!;
    [Wired] private readonly float animationDuration = 1;

    [Inject] private readonly ISeasonPassDataProvider seasonPass = null!;
    [Inject] private readonly ISeasonPassLevelModelDataProvider levels = null!;

    private SeasonPassLevelViewAdapter? adapter;

    public void SetupUI()
    {
        adapter = new SeasonPassLevelViewAdapter(levelTemplates, levels.GetLevels(), Container);
        scrollView.SetAdapter(adapter);
    }

    protected override void OnStart()
    {
        scrollView.OnActiveItemChanged += UpdateScrollButton;
        scrollBackButton.RemoveAllListeners();
        scrollBackButton.Clicked += ScrollToFirstClaimableReward;
        // Level ids start at 1 and list positions at 0, hence the subtraction. Level 0 would give
        // -1 and is raised to the first row.
        scrollView.SetPositionAnchoredLayout(Math.Max(seasonPass.GetCurrentLevelId() - 1, 0), CENTER_ANCHOR);
        UpdateScrollButton(scrollView.ActiveItem);
    }

    [Inject]
    private void Listen(
        ResourcesUpdateSignal resourcesUpdated, SeasonalEventsUpdatedSignal eventsUpdated, DialogClosedSignal dialogClosed)
    {
        Subscribe(resourcesUpdated, _ => UpdateUI());
        Subscribe(eventsUpdated, UpdateUI);
        Subscribe(dialogClosed, OnDialogClosed);
    }

    private void UpdateUI()
    {
        if (seasonPass.IsSeasonActive())
            adapter?.UpdateData(levels.GetLevels());
    }

    private void OnDialogClosed(OpenedDialogData closed)
    {
        // Claiming can change which reward is next without moving the list, so OnActiveItemChanged
        // alone would leave the button outdated.
        if (closed.Dialog == DialogConstants.SeasonPassThemedReward)
            UpdateScrollButton(scrollView.ActiveItem);
    }

    /// <summary>
    /// If the next reward is on level 10, its position is 9: the button is hidden at item 5 and
    /// shown at item 4. With nothing to claim it is hidden.
    /// </summary>
    private void UpdateScrollButton(int activeItem) => scrollBackButton.Node.SetActive(
        seasonPass.GetNextRewardToClaim() is { } next && Math.Abs(activeItem - (next - 1)) > Far);

    private void ScrollToFirstClaimableReward()
    {
        if (seasonPass.GetNextRewardToClaim() is { } next)
            scrollView.ScrollToPositionAnchoredLayout(next - 1, animationDuration, CENTER_ANCHOR);
    }
}
