/*
 * Carries out the season's commands and reacts to two signals. Claims and rerolls go to the
 * server, with a request for current data as the way back if they fail. A daily chest is opened
 * through OpenChestCommand, and its rewards come back later through ChestOpenedSignal, where
 * OnChestWasOpened picks the dialog. Each update of the seasonal events restarts two timers, which
 * ask for new data when the next daily or weekly quests are due.
 */
using Tessary.Api.Services;
using Tessary.Client.Core.Communication;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Events.Chests;
using Tessary.Client.Game.Quests;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Screens;

namespace Tessary.Client.Game.Events.SeasonPass;

/// <summary>Handles the player's actions in the season, and requests new data when the next quests are due.</summary>
public sealed class SeasonPassController(
    ISeasonPassDataProvider seasonPass, IResourceModelDataProvider resources, IChestsDataProvider chests,
    OpenChestCommand openChest,
    OpenDialogCommand openDialog, UpdateAllSeasonalEventsCommand updateEvents, RequestQuestUpdatesCommand updateQuests)
    : QuorController
{
    private readonly GameClockTimer weeklyQuests = new(), dailyQuests = new();

    /// <summary>If the server refuses the request or does not answer, requests the current data.</summary>
    public void ClaimLevelReward(int level, int rewardIndex) => SendOrTakeBack(
        new RequestSeasonPassServiceClaimReward(level, rewardIndex), RequestSeasonPassUpdate,
        BaseBackendRequestSettings.LOADING_BLOCKER_REQUEST_SETTINGS);

    /// <inheritdoc cref="ClaimLevelReward"/>
    public void RerollQuest(int questId) =>
        SendOrTakeBack(new RequestSeasonPassServiceRerollQuest(questId), updateQuests.Execute);

    public void ClaimDailyChest()
    {
        var keys = resources.GetResourceByType(ResourceType.SEASON_DAILY_KEYS);
        // Checked before the chest is looked up, so that too few keys are reported as such and no
        // chest is opened.
        if (keys < SeasonPassConstants.REQUIRED_DAILY_KEYS)
        {
            ErrorTracking.RecordException(
                "InsufficientSeasonPassDailyKeys", $"Trying to open chest with insufficient daily keys ({keys}).");
            return;
        }

        var id = seasonPass.GetDailyChestId();
        // The id is null without an active season; the lookup then finds no chest under the empty
        // id, or the error below is recorded.
        if (chests.GetChest(id ?? "") is { } chest)
            openChest.Execute(chest);
        else
            ErrorTracking.RecordException(
                "SeasonPassDailyChestConfigMissing", $"ChestConfig for SeasonPass daily chest is missing: {id}");
    }

    public void RequestSeasonPassUpdate() => updateEvents.Execute();

    protected override void Invalidate()
    {
        weeklyQuests.Clear();
        dailyQuests.Clear();
    }

    [Inject]
    private void Listen(SeasonalEventsUpdatedSignal eventsUpdated, ChestOpenedSignal chestOpened)
    {
        Subscribe(eventsUpdated, OnSeasonalEventsUpdated);
        Subscribe(chestOpened, OnChestWasOpened);
    }

    private void OnSeasonalEventsUpdated()
    {
        if (!seasonPass.IsSeasonActive())
            return;
        // Stops the timers of the previous data first, so none of them keeps running if the season
        // has no pass property.
        Invalidate();
        if (seasonPass.GetSeasonPassEventProperty() is not { } property)
            return;
        // When a timer ends, it requests the events again; the update signal that follows leads
        // back here and sets both timers to the new times.
        dailyQuests.Set(property.NextDailyQuestsIn, RequestSeasonPassUpdate);
        weeklyQuests.Set(property.NextWeeklyQuestsIn, RequestSeasonPassUpdate);
    }

    private void OnChestWasOpened(ChestConfig chest, IReadOnlyList<IReward> rewards)
    {
        // Chests opened outside a season show no dialog here.
        if (seasonPass.GetActiveSeason() is not { SubType: var season })
            return;
        // The daily chest is recognised by its full id, so it is tested before the broader
        // comparisons by subtype. If it has no rewards, the checks below still apply to it.
        if (string.Equals(chest.Id, seasonPass.GetDailyChestId(), StringComparison.OrdinalIgnoreCase) && rewards.Count > 0)
        {
            openDialog.Execute(DialogConstants.SeasonPassThemedReward, new SeasonPassDailyRewardChestScreenInfo(rewards));
        }
        else if (chest.Type == ChestType.FEATURE_TOKEN && chest.SubType == season)
        {
            openDialog.Execute(
                DialogConstants.SeasonPassBuyingReward, new OpenCurrencyEventRewardDialogParams(chest.Id, rewards));
        }
        else if (string.Equals(chest.SubType, season, StringComparison.OrdinalIgnoreCase))
        {
            openDialog.Execute(DialogConstants.SeasonPassThemedReward, new SeasonPassRewardLaneRewardScreenInfo(rewards));
        }
    }
}
