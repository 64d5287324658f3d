/*
 * Turns server replies that carry rewards into windows. The reply's reward data goes through the
 * converter into an info object, with a portrait for some kinds, and the info goes to a dialog.
 * The ways of opening differ in timing: OpenQueued only queues the dialog, OpenPendingRewardDialog
 * also makes it wait for the city, and openDialog bypasses the queue. The tech tree's unlock
 * signals use OpenQueued and need no conversion.
 */
using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Events.Leagues;
using Tessary.Client.Game.Events.SeasonPass;
using Tessary.Client.Game.Research;
using Tessary.Client.Game.Research.Tree;
using Tessary.Client.Game.Rewards.Conversion;
using Tessary.Client.Game.Rewards.Infos;
using Tessary.Client.Game.Rewards.Screens;
using Tessary.Client.Game.Shop.Videos;

namespace Tessary.Client.Game.Rewards;

/// <summary>Opens a window when the server sends rewards, and when the player has unlocked a technology or a gate.</summary>
public sealed class RewardController(
    IDefaultRewardVOConverter converter, OpenDialogAsQueuedCommand openDialogAsQueued, OpenDialogCommand openDialog,
    IDialogModelDataProvider dialogs, ITechTreeSpriteResolver techTreeSprites, IPendingRewardSpriteResolver portraits,
    ISeasonPassDataProvider seasonPass, IVideoAdDataProvider videoAds, IRewardInfoDataProvider rewardInfos,
    IGameStateModelDataProvider gameStates) : QuorController
{
    /// <summary>
    /// Sends the request and returns without a result. Windows open only from the subscriptions in
    /// this class.
    /// </summary>
    public void GetPendingRewards() => MessageBus.SendBackendMessage(new RequestPostStartupServiceGetPostStartupData());

    protected override void SubscribeToBus()
    {
        Subscribe<ResponseTournamentServiceGetTournamentReward>(reply => OpenPendingRewardDialog(new TournamentRewardScreenInfo(
            Convert(reply.ResponseData), portraits.GetPortrait(PendingRewardType.Tournament))));
        Subscribe<ResponseAncientWonderServiceShowHelpReward>(reply => OnAncientWonderRewardReceived(reply.ResponseData));
        Subscribe<ResponseMultiplayerEventServiceGetMultiplayerEventReward>(reply => OpenPendingRewardDialog(
            new FellowshipAdventureRewardScreenInfo(
                Convert(reply.ResponseData), portraits.GetPortrait(PendingRewardType.FellowshipAdventure))));
        Subscribe<ResponseSpireServiceGetRankingRewards>(reply => OpenPendingRewardDialog(new SpireMultiplayerRewardScreenInfo(
            Convert(reply.ResponseData), portraits.GetPortrait(PendingRewardType.Spire))));
        Subscribe<ResponseEventLeagueServiceSendEventLeagueEndReward>(reply => OnEventLeagueRewardsReceived(reply.ResponseData));
        Subscribe<ResponseRoyalPassServiceSendRoyalPassEndRewards>(reply =>
            OpenPendingRewardDialog(new RoyalPassEndRewardScreenInfo(Convert(reply.ResponseData))));
        // The three season pass replies share one opening path, which chooses between the themed
        // and the plain window.
        Subscribe<ResponseSeasonPassServiceClaimReward>(reply =>
            OpenSeasonPassRewardScreen(new SeasonPassRewardLaneRewardScreenInfo(Convert(reply.ResponseData))));
        Subscribe<ResponseSeasonPassServiceGetSeasonPassReward>(reply =>
            OpenSeasonPassRewardScreen(new SeasonPassUnclaimedDailyChestRewardScreenInfo(Convert(reply.ResponseData))));
        Subscribe<ResponseSeasonPassServiceGetSeasonPassEndReward>(reply =>
            OpenSeasonPassRewardScreen(new SeasonPassEndRewardScreenInfo(Convert(reply.ResponseData))));
        Subscribe<ResponseVideoAdServiceGetRewards>(reply => OnVideoAdRewardsReceived(reply.ResponseData));
    }

    [Inject]
    private void Listen(TechTreeTechnologyUnlockedSignal technologyUnlocked, TechTreeGateUnlockedSignal gateUnlocked)
    {
        Subscribe(technologyUnlocked, OnTechnologyUnlocked);
        // The info takes the gate and its section directly, so there is nothing to convert.
        Subscribe(gateUnlocked, (gate, section) => OpenQueued(new GateRewardScreenInfo(gate, section)));
    }

    private List<IReward> Convert(List<RewardVO>? rewards) => converter.ConvertRewards(rewards);

    private void OpenQueued(IRewardScreenInfo info) => openDialogAsQueued.Execute(DialogConstants.RewardScreen, info);

    /// <summary>
    /// The condition is passed as a function, so the queue can test the game state later instead of
    /// now. A reward that arrives while the player is in the tech tree is held back until the city
    /// is the current state.
    /// </summary>
    private void OpenPendingRewardDialog(IRewardScreenInfo info) => openDialogAsQueued.Execute(
        DialogConstants.RewardScreen, info, arePrerequisitesMet: () => gameStates.CurrentGameStateId == GameStateId.City);

    private void OpenSeasonPassRewardScreen(IRewardScreenInfo info)
    {
        // Without a recent season there is no theme to show, so the plain window is used. That one
        // is queued for the city, while the themed one is opened without the queue.
        if (seasonPass.GetMostRecentSeason() is null)
            OpenPendingRewardDialog(info);
        else
            openDialog.Execute(DialogConstants.SeasonPassThemedReward, info);
    }

    private void OnAncientWonderRewardReceived(List<RewardVO>? rewards)
    {
        var info = new AncientWonderHelpRewardScreenInfo(
            Convert(rewards), portraits.GetPortrait(PendingRewardType.AncientWonder));
        // While this dialog is open, the reward skips both the queue and the condition that the
        // city is the current state.
        if (dialogs.HasOpenDialog(DialogConstants.CityEntityOtherAncientWonder))
            openDialog.Execute(DialogConstants.RewardScreen, info);
        else
            OpenPendingRewardDialog(info);
    }

    /// <summary>
    /// League rewards have a window of their own. It is queued too, but without a condition on the
    /// game state.
    /// </summary>
    private void OnEventLeagueRewardsReceived(EventLeagueEndRewardVO reward) => openDialogAsQueued.Execute(
        DialogConstants.EventLeaguesRewardWindow,
        new EventLeagueEndReward(
            reward.league, reward.type, reward.subtype, Convert(reward.rewards), reward.eventName, reward.leagueName));

    private void OnVideoAdRewardsReceived(VideoAdRewardVO reward)
    {
        // Stays null if no reward fits the ad's feature, and then no window opens.
        IRewardScreenInfo? info = null;
        // A missing list counts as an empty one.
        foreach (var each in reward.rewards ?? [])
        {
            // ResearchKp accepts only a resource reward, because its info needs the value of the
            // resource. For CityIncident the current quest builds the info. The last arm keeps
            // what an earlier reward gave, so a reward that does not fit cannot erase it.
            info = VideoAdConstants.FeatureToEnum(reward.featureId) switch
            {
                VideoAdFeature.ResearchKp when converter.Convert(each) is ReceiveResourceReward knowledge =>
                    new ResearchKpRewardScreenInfo(knowledge.Resource.Value),
                VideoAdFeature.CityIncident when converter.Convert(each) is { } one =>
                    videoAds.GetCurrentCityIncidentQuest()?.GenerateRewardScreenInfo([one]),
                _ => info,
            };
        }

        if (info is not null)
            OpenQueued(info);
    }

    /// <summary>
    /// The window gets the technology itself and its icon; rewardInfos decides from the config
    /// whether the technology is also shown as a reward.
    /// </summary>
    private void OnTechnologyUnlocked(ITechTreeTechnology technology) => OpenQueued(new TechnologyRewardInfo(
        technology, techTreeSprites.GetTechnologyIcon(technology),
        rewardInfos.ShouldShowTechAsReward(technology.TechTreeTechnologyConfig)));
}
