/*
 * Draws one tournament province as a list cell: number, encounters, level marks, rewards, state
 * and countdown. UpdateView is the entry point; it stores the province's coordinate, fills the
 * texts, and hands over to ShowRewards and ShowState before it restarts the timer. The click
 * handlers are set once in Initialize and read the stored coordinate when clicked, so a cell can
 * be given new data without new listeners. The timer belongs to the cell, which stops it before
 * each refill and on destruction.
 */
using System.Globalization;
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Resources.Infos;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.WorldMap.Encounters;
using Tessary.Client.Game.WorldMap.Provinces;

namespace Tessary.Client.Game.WorldMap.Tournaments;

/// <param name="ProvinceCountDownOver">Called when the province's countdown ends, to request new data from the server.</param>
public sealed record ProvinceOverviewCellData(ProvinceProgress ProvinceProgress, int MaxEncounters, Action ProvinceCountDownOver);

/// <summary>
/// An entry of the cell's reward row, which ShowRewards hides when it is spare instead of
/// destroying it.
/// </summary>
public sealed class ProvinceOverviewCellReward : Component
{
    [Wired] private readonly Image icon = null!;
    [Wired] private readonly Text amount = null!;

    public void SetVisibility(bool isVisible) => Node.SetActive(isVisible);

    public void SetIcon(Sprite? sprite) => icon.Sprite = sprite;

    public void SetText(string text) => amount.Text = text;
}

/// <summary>One tournament province in a list, with a button that leads to the province, or the time until it opens.</summary>
public sealed class ProvinceOverviewCell : Component
{
    public const float CELL_ACTIVE_ALPHA = 1, CELL_INACTIVE_ALPHA = 0.6f;

    private static readonly Color LEVEL_DONE_COLOR = new(1, 1, 1, 1), LEVEL_PENDING_COLOR = new(0.22f, 0.22f, 0.22f, 1);

    [Wired] private readonly CanvasGroup cellCanvasGroup = null!;
    [Wired] private readonly Text provinceNumber = null!, countDownText = null!;
    /// <summary>
    /// Optional, like provinceUpgradingIndicator: a layout may leave it out, so each use goes
    /// through a null check.
    /// </summary>
    [Wired] private readonly Text? encounterText;
    [Wired] private readonly List<Image> provinceLevelImages = null!;
    [Wired] private readonly Node provinceFinishedIndicator = null!, rewardContainer = null!;
    [Wired] private readonly Node? provinceUpgradingIndicator;
    [Wired] private readonly Template rewardTemplate = null!;
    [Wired] private readonly ButtonComponent selectButton = null!, countdownButton = null!;

    [Inject] private readonly IResourceInfoFactory resourceInfoFactory = null!;
    [Inject] private readonly ISettings settings = null!;
    [Inject] private readonly IWorldMapDataProvider worldMap = null!;
    [Inject] private readonly IEncountersModelDataProvider encounters = null!;
    [Inject] private readonly ITournamentProvinceOverviewDataProvider overview = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;
    [Inject] private readonly CloseCurrentDialogCommand closeDialog = null!;
    [Inject] private readonly TournamentOverviewCellClickedSignal.Trigger cellClicked = null!;

    private readonly CountDownTimer countDownTimer = new();

    /// <summary>
    /// The province shown at present. Both click handlers depend on it, so it must change together
    /// with the rest of the view.
    /// </summary>
    private OffsetCoordinate provinceCoordinate;

    public void UpdateView(ProvinceOverviewCellData data)
    {
        var progress = data.ProvinceProgress;
        provinceCoordinate = progress.Coordinate;
        provinceNumber.Text = progress.Number.ToString(CultureInfo.CurrentCulture);
        encounterText?.Text = $"{progress.Encounters} / {data.MaxEncounters}";
        // Marks fill from the left: with level 2 and four images, indexes 0 and 1 get the done
        // colour, 2 and 3 the pending one.
        foreach (var (index, image) in provinceLevelImages.Index())
            image.Color = index < progress.Level ? LEVEL_DONE_COLOR : LEVEL_PENDING_COLOR;
        ShowRewards(progress.Rewards);
        ShowState(overview.GetTournamentProvinceState(progress));
        // A cell may still be counting for its former province. Without this stop, the old timer
        // would go on writing into the text and could call the old callback.
        countDownTimer.Stop();
        countDownText.Text = TimeFormatting.GetRunningTimeDisplay(progress.UpgradeTime);
        // At 0 no timer starts, so the callback that requests new data is not called for a
        // province without a countdown. Remaining time is rounded up: 0.4 seconds still count as
        // 1, and the display does not reach 0 before the countdown is over.
        if (progress.UpgradeTime > 0)
            countDownTimer.Start(
                progress.UpgradeTime, remaining =>
                    countDownText.Text = TimeFormatting.GetRunningTimeDisplay((int)Math.Ceiling(remaining)),
                data.ProvinceCountDownOver);
    }

    /// <summary>
    /// Keeps the timer from writing to a destroyed text or calling back after the cell is gone.
    /// </summary>
    protected override void OnDestroy() => countDownTimer.Stop();

    private void ShowRewards(IReadOnlyList<IReward> rewards)
    {
        var color = settings.GetFontColors()?.Dark ?? Color.Black;
        // OfType drops null entries, so the indexes below count only rewards that have something
        // to show.
        List<IResourceInfo> infos = [
            .. resourceInfoFactory.CreateResourceInfoFromRewards(rewards, color).OfType<IResourceInfo>()];
        // Entries are only ever added. After three rewards and then one, the container still has
        // three children, of which the last two are hidden.
        while (rewardContainer.Children.Count < infos.Count)
            rewardTemplate.Instantiate(rewardContainer);
        // Goes through the children, not the infos, so that surplus entries are reached and hidden
        // too. The visibility is set both ways, since a hidden entry may be needed again.
        foreach (var (index, entry) in rewardContainer.Children.Index())
        {
            var view = entry.Require<ProvinceOverviewCellReward>();
            view.SetVisibility(index < infos.Count);
            if (index >= infos.Count)
                continue;
            view.SetIcon(infos[index].Sprite);
            view.SetText(infos[index].InfoText ?? "");
        }
    }

    private void ShowState(TournamentProvinceState state)
    {
        provinceFinishedIndicator.SetActive(state == TournamentProvinceState.FINISHED);
        // The button does not lead to the province the player is already in. This sets whether it
        // can be used; the next line sets whether it is seen at all.
        selectButton.SetButtonActive(encounters.CurrentProvince?.CellPosition != provinceCoordinate);
        selectButton.Node.SetActive(state == TournamentProvinceState.SELECTABLE);
        // Finished and upgrading provinces are both dimmed to 0.6; only a selectable one has full
        // alpha.
        cellCanvasGroup.Alpha = state == TournamentProvinceState.SELECTABLE ? CELL_ACTIVE_ALPHA : CELL_INACTIVE_ALPHA;
        countdownButton.Node.SetActive(state == TournamentProvinceState.UPGRADING);
        provinceUpgradingIndicator?.SetActive(state == TournamentProvinceState.UPGRADING);
        // While the province is upgrading, the encounter count gives way to the countdown button.
        encounterText?.Node.SetActive(state != TournamentProvinceState.UPGRADING);
    }

    [Inject]
    private void Initialize()
    {
        selectButton.OverwriteOnClickListener(OnSelectButtonClicked);
        countdownButton.OverwriteOnClickListener(OnCountDownButtonClicked);
    }

    private void OnSelectButtonClicked()
    {
        // The signal carries the coordinate to whoever handles the choice, and is fired before the
        // dialog closes.
        cellClicked.Fire(provinceCoordinate);
        closeDialog.Execute();
    }

    private void OnCountDownButtonClicked()
    {
        // The type test also covers null: if the map has no tournament province at this
        // coordinate, the click does nothing.
        if (worldMap.GetProvinceAt(provinceCoordinate) is ITournamentProvince province)
            openDialog.Execute(DialogConstants.WorldMapTournamentProgress, province);
    }
}
