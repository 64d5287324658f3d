/*
 * Fills the royal pass overview window: a scrolling list with one column per prize step, and a
 * progress bar with markers that moves along with it. `SetupUI` builds everything from one set of
 * steps, or closes the window if there is no progress data. The adapter creates the columns and
 * passes each its step set, and each column hands its two prizes to their own views. Later
 * seasonal updates give the existing adapter new steps and refresh the claim-all button, and the
 * end of the event closes the window.
 */
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Engine.Ui.Lists;
using Tessary.Client.Engine.Ui.Progress;
using Tessary.Client.Game.Hud.Tooltips;
using Tessary.Client.Game.Quests.Milestones;

namespace Tessary.Client.Game.Events.RoyalPass;

/// <summary>One column in the list of prizes: a royal prize and a grand prize.</summary>
public sealed class RoyalPassPrizeStepSetMediator : Component
{
    [Wired] private readonly RoyalPassPrizeStepMediator royalPrize = null!, grandPrize = null!;

    public void Setup(RoyalPassPrizeStepSet steps)
    {
        royalPrize.SetupRoyalPrize(steps.RoyalPrize, steps.RoyalPrizeState, steps.IsReached);
        grandPrize.SetupGrandPrize(steps.GrandPrize, steps.GrandPrizeState, steps.IsReached);
    }
}

public sealed class RoyalPassScrollViewAdapter(Template template, IEnumerable<RoyalPassPrizeStepSet> steps, Container container)
    : AbstractTemplatesBasedViewAdapter<RoyalPassPrizeStepSet, RoyalPassPrizeStepSetMediator>([template], steps)
{
    /// <summary>
    /// The base class receives a single template, so every position uses index 0.
    /// </summary>
    public override int GetViewTypeAtPosition(int itemIndex) => 0;

    protected override Node InstantiateObject(Template rowTemplate, int viewType) => container.Instantiate(rowTemplate, null);

    protected override void SetViewData(RoyalPassPrizeStepSetMediator view, RoyalPassPrizeStepSet data) => view.Setup(data);
}

/// <summary>
/// Shows the royal and the grand prizes in two rows. The progress bar between the rows shows how many points each prize needs.
/// </summary>
public sealed class RoyalPassOverviewContentMediator : AbstractContent
{
    private const float CENTER_ANCHOR = 0.5f;

    [Wired] private readonly RecyclerScrollview prizes = null!;
    [Wired] private readonly ScrollView prizesScrollRect = null!;
    [Wired] private readonly Template prizeStepSetTemplate = null!, markerTemplate = null!, markerIndicatorTemplate = null!;
    [Wired] private readonly Node progressContent = null!, markerContainer = null!, markerIndicatorContainer = null!;
    [Wired] private readonly ProgressBar progressBar = null!;
    [Wired] private readonly Text totalPaybackText = null!;
    [Wired] private readonly TextTooltip? tooltip;
    [Wired] private readonly ButtonComponent claimAllButton = null!;
    [Wired] private readonly Node claimAllContainer = null!;
    [Wired] private readonly float autoScrollDelay = 0.4f, autoScrollDuration = 0.8f;

    [Inject] private readonly IRoyalPassConfigDataProvider configs = null!;
    [Inject] private readonly ICurrencyEventDataProvider currencyEvent = null!;
    [Inject] private readonly ClaimAllRoyalPassRewardsCommand claimAll = null!;

    private RoyalPassScrollViewAdapter? adapter;

    protected override void SetupUI()
    {
        if (currencyEvent.GetRoyalPassProgressProperty() is not { } progress)
        {
            Close();
            return;
        }

        var steps = configs.CreatePrizeStepSets();
        var total = currencyEvent.GetTotalAccumulatedPaybackCurrency();
        // The adapter is kept in a field because later updates feed it new data. It must be set
        // before the content size is read below, since the list gets its columns from it.
        prizes.SetAdapter(adapter = new RoyalPassScrollViewAdapter(prizeStepSetTemplate, steps, Container));
        SetupMarkers(steps, progress.NextReachableRewardIndex);
        // Gives the bar area the same width as the columns, so that markers placed by fraction
        // spread over the whole list.
        progressContent.SetSize(Axis.Horizontal, prizes.GetContentSizeWithoutPadding());
        // The markers stand at equal distances although the prizes can need unequal amounts. A
        // plain share of the total would miss them, so the thresholds are passed along for the
        // mapping.
        progressBar.Value = NonLinearProgressBarMapper.GetProgressIgnoringZeroStep(
            total, steps.ConvertAll(step => step.GrandPrize.RequiredPayback));
        totalPaybackText.Text = total.ToString();
        tooltip?.SetParam(this._("Reach the next Prize to reveal more rewards!"));
        claimAllButton.OverwriteOnClickListener(() =>
        {
            // Disabled before the command runs, so a second click can't send the same claim again.
            // `UpdateClaimAllButton` sets the state anew on the next seasonal update.
            claimAllButton.SetButtonActive(false);
            claimAll.Execute();
        });
        UpdateClaimAllButton(progress);
        prizesScrollRect.ValueChanged += _ => FollowPrizes();
        // Aligns the bar once by hand, because the listener above acts only when the scroll
        // position changes.
        FollowPrizes();
        StartRoutine(ScrollLastReachedReward(progress));
    }

    [Inject]
    private void Listen(SeasonalEventsUpdatedSignal updated, CurrencyEventFinishedSignal finished)
    {
        Subscribe(updated, OnSeasonalEventUpdated);
        Subscribe(finished, Close);
    }

    private void SetupMarkers(List<RoyalPassPrizeStepSet> steps, int reached)
    {
        for (var i = 0; i < steps.Count; i++)
        {
            // Spreads the markers evenly from 0 to 1: five steps give 0, 0.25, 0.5, 0.75 and 1.
            // The `1f` makes this a float division and also keeps a single step from dividing by
            // zero, which puts its marker at 0.
            var place = i / Math.Max(1f, steps.Count - 1);
            // `reached` is the index of the next prize, so the steps before it count as reached.
            // With 3, these are the steps 0, 1 and 2.
            Place(markerTemplate, markerContainer, place)
                .Require<RoyalPassPrizeStepMarker>().Setup(steps[i].GrandPrize.RequiredPayback, i < reached);
            if (i > 0)
                Place(markerIndicatorTemplate, markerIndicatorContainer, place);
        }

        Node Place(Template template, Node parent, float x)
        {
            var marker = Container.Instantiate(template, parent);
            // Equal anchors pin the marker to one point at a fraction of the parent's width, so it
            // keeps its place when the parent is resized afterwards, as `SetupUI` does.
            marker.AnchorMin = marker.AnchorMax = new Vector2(x, marker.AnchorMax.Y);
            return marker;
        }
    }

    /// <summary>
    /// Waits first, then brings the column before the next reachable prize to the centre. The index
    /// is read after the delay, not when the routine starts.
    /// </summary>
    private IEnumerator ScrollLastReachedReward(IRoyalPassProgressEventProperty progress)
    {
        yield return new WaitForSeconds(autoScrollDelay);
        prizes.ScrollToPositionAnchoredLayout(progress.NextReachableRewardIndex - 1, autoScrollDuration, CENTER_ANCHOR);
    }

    /// <summary>
    /// The bar area has its own position, so it copies the horizontal offset of the list and keeps
    /// its other coordinates.
    /// </summary>
    private void FollowPrizes() => progressContent.AnchoredPosition =
        progressContent.AnchoredPosition with { X = prizesScrollRect.Content.AnchoredPosition.X };

    private void OnSeasonalEventUpdated()
    {
        // The signal can arrive before `SetupUI` has created the adapter, or when the progress
        // data is gone. There is nothing to refresh in either case.
        if (adapter is null || currencyEvent.GetRoyalPassProgressProperty() is not { } progress)
            return;
        adapter.UpdateData(configs.CreatePrizeStepSets());
        UpdateClaimAllButton(progress);
    }

    private void UpdateClaimAllButton(IRoyalPassProgressEventProperty progress)
    {
        var isClaimable = progress.IsGrandPrizeClaimable || progress.IsRoyalPrizeClaimable;
        claimAllButton.SetButtonActive(isClaimable);
        claimAllContainer.SetActive(isClaimable);
    }
}
