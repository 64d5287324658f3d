/*
 * Wires up the quest window and keeps its counters, key locks, countdown and reroll charges
 * current. SetupUI prepares the buttons and containers if a season is active, and then shows the
 * daily section. After that, season updates restart the countdown, resource updates refresh the
 * locks and charges, and quest changes refresh the counters. The quest cards themselves are
 * updated by their containers, not by the window.
 */
using Tessary.Client.Engine.Ui.Texts;
using Tessary.Client.Game.Events.Calendar;
using Tessary.Client.Game.Hud.Tooltips;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Events.SeasonPass.Quests;

/// <summary>
/// Shows the amount that the window passes in and does not read the resource itself, so it changes
/// only when UpdateCharges is called.
/// </summary>
public sealed class SeasonPassQuestRerollChargesView : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly TextTooltip tooltip = null!;
    [Wired] private readonly Text amountText = null!;

    public void UpdateCharges(int amount) => amountText.Text = $"{amount}";

    protected override void OnStart() => tooltip.SetParam(this._("SEASON_PASS|Refreshes a weekly quest. Resets every week."));
}

/// <summary>The window with the season's quests: the daily quests with their chest, and the weekly quests.</summary>
public sealed class SeasonPassQuestOverviewMediator : AbstractSeasonPassEventContent
{
    [Wired] private readonly CountDownText countdown = null!;
    [Wired] private readonly SeasonPassQuestContainer[] questContainers = [];
    [Wired] private readonly Button closeButton = null!;
    [Wired] private readonly SeasonPassQuestButton dailyButton = null!, weeklyButton = null!;
    [Wired] private readonly PageView sections = null!;
    [Wired] private readonly SeasonPassDailyQuestProgressionView dailyChestView = null!;
    [Wired] private readonly SeasonPassQuestRerollChargesView rerollCharges = null!;
    [Wired] private readonly Node dailyChest = null!;

    [Inject] private readonly IResourceModelDataProvider resources = null!;

    /// <summary>
    /// The values are cast to page numbers for the page view, so their order has to match the order
    /// of its pages: Daily is page 0 and Weekly is page 1.
    /// </summary>
    private enum Section
    {
        Daily,
        Weekly,
    }

    protected override void SetupUI()
    {
        base.SetupUI();
        if (!SeasonPass.IsSeasonActive())
            return;
        // Existing listeners are removed first, so that a click runs only the action below, even
        // if SetupUI runs again.
        closeButton.RemoveAllListeners();
        closeButton.Clicked += () =>
        {
            dailyChest.SetActive(false);
            Close();
        };
        dailyButton.SetListener(() => ScrollToSection(Section.Daily));
        weeklyButton.SetListener(() => ScrollToSection(Section.Weekly));
        // A container that has not started yet will then skip Setup in its own OnStart.
        foreach (var container in questContainers)
            container.Setup();
        UpdateTexts();
        UpdateResourceDisplays();
        // Comes after UpdateResourceDisplays, so on the first setup the view receives that number
        // of keys before it is marked as initialized.
        dailyChestView.IsInitialized = true;
        sections.GoToPage((int)Section.Daily, isAnimated: false);
    }

    protected override void OnSeasonPassUpdated(ISeasonalEvent activeSeason)
    {
        // The window closes itself when the remaining time of the season has run out.
        countdown.StartTimer(activeSeason.RemainingTime, countdownTimerFinished: Close);
        UpdateTexts();
        // If the season's data is missing, the chest counts as not claimed.
        dailyChestView.SetChestClaimed(SeasonPass.GetSeasonPassEventProperty()?.HasClaimedDailyChest ?? false);
    }

    [Inject]
    private void Listen(ResourcesUpdateSignal resourcesUpdated, Game.Quests.QuestsModifiedSignal questsModified)
    {
        Subscribe(resourcesUpdated, updated =>
        {
            // Other resources are ignored, because the window shows only these two. A change of
            // either one refreshes both displays.
            if (updated.Contains(ResourceType.SEASON_DAILY_KEYS) || updated.Contains(ResourceType.SEASON_QUEST_REROLL_CHARGE))
                UpdateResourceDisplays();
        });
        Subscribe(questsModified, UpdateTexts);
    }

    /// <summary>
    /// Writes both counters as completed / total, for example "4 / 10". The daily total is a
    /// constant, while the weekly total comes from the season's data.
    /// </summary>
    private void UpdateTexts()
    {
        dailyButton.SetCounterText($"{SeasonPass.GetCompletedDailyQuestsCount()} / {SeasonPassConstants.DAILY_QUEST_COUNT}");
        weeklyButton.SetCounterText(
            $"{SeasonPass.GetCompletedWeeklyQuestsCount()} / {SeasonPass.GetSeasonPassEventProperty()?.WeeklyQuestsTotal}");
    }

    private void UpdateResourceDisplays()
    {
        dailyChestView.SetLocksUnlocked(resources.GetResourceByType(ResourceType.SEASON_DAILY_KEYS));
        rerollCharges.UpdateCharges(resources.GetResourceByType(ResourceType.SEASON_QUEST_REROLL_CHARGE));
    }

    private void ScrollToSection(Section section) => sections.GoToPage((int)section);
}
