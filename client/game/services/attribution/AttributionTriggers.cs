/*
 * Turns five game signals into attribution events, which all go out through AttributionApiHelper.
 * SubscribeToBus ties each signal to its reaction. A registration or a finished tutorial is
 * reported directly, a login is first sorted by the kind of account, and removed quests and
 * unlocked technologies count only if their ids are known here. The class keeps no record of what
 * it has sent, so a repeated signal sends its event again.
 */
using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Frame.ServerLog;
using Tessary.Client.Core.Frame.Startup;
using Tessary.Client.Game.Quests;
using Tessary.Client.Game.Research;
using Tessary.Client.Game.Social.Players;
using Tessary.Client.Game.Tutorial;

namespace Tessary.Client.Game.Services.Attribution;

/// <summary>Reports logins, registrations and some milestones of the player, for marketing statistics.</summary>
public sealed class AttributionTriggers(
    AttributionApiHelper attribution,
    IAccountModelDataProvider account,
    IMarketModelDataProvider markets,
    IOwnPlayerModelDataProvider ownPlayer,
    CityStartupProcessedSignal startupProcessed,
    PlayerClickedRegisterButtonSignal registerClicked,
    TutorialFinishedSignal tutorialFinished,
    QuestsRemovedSignal questsRemoved,
    TechTreeTechnologyUnlockedSignal technologyUnlocked) : QuorController
{
    private const int FIRST_MAIN_HALL_QUEST_ID_HUMAN = 460, FIRST_MAIN_HALL_QUEST_ID_ELVES = 461;

    /// <summary>
    /// Both races' ids lead to the same event, so "humans_armory_s" and "elves_armory_s" each count
    /// as ReachArmory. A technology that is missing here is not reported.
    /// </summary>
    private static readonly Dictionary<string, AttributionEventType> AttributionTechnologies = new()
    {
        ["humans_armory_s"] = AttributionEventType.ReachArmory,
        ["elves_armory_s"] = AttributionEventType.ReachArmory,
        ["humans_magic_academy"] = AttributionEventType.ReachMagicAcademy,
        ["elves_magic_academy"] = AttributionEventType.ReachMagicAcademy,
        ["humans_all1_aw"] = AttributionEventType.ReachAW,
        ["elves_all1_aw"] = AttributionEventType.ReachAW,
    };

    protected override void SubscribeToBus()
    {
        Subscribe(startupProcessed, ReportLogin);
        Subscribe(registerClicked, () => attribution.SendAttributionEvent(AttributionEventType.RegisterConfirm));
        Subscribe(tutorialFinished, () => attribution.SendAttributionEvent(AttributionEventType.Tutorial));
        Subscribe(questsRemoved, OnQuestsRemoved);
        Subscribe(technologyUnlocked, technology =>
        {
            if (AttributionTechnologies.TryGetValue(technology.Id, out var milestone))
                attribution.SendAttributionEvent(milestone);
        });
    }

    private void ReportLogin()
    {
        // The user id is set before the login event is sent, so that it is already in place for
        // that event. Without a current market, null is passed as the market.
        attribution.SetAttributionUserId(markets.GetCurrentMarket()?.MarketConnectionInfo.Market, ownPlayer.Id);
        // The first match wins, so a guest is reported as a guest whatever the later checks would
        // say, and LoginSuccess covers the remaining accounts.
        attribution.SendAttributionEvent(
            account.IsGuest() ? AttributionEventType.GuestLoginSuccess
            : account.IsAuthenticatedWithFacebook() ? AttributionEventType.FBLoginSuccess
            : account.IsAuthenticatedWithApple() ? AttributionEventType.AppleLoginSuccess
            : AttributionEventType.LoginSuccess);
    }

    private void OnQuestsRemoved(List<IQuest>? quests)
    {
        // A quest that is removed without being accomplished doesn't count. Exists gives one event
        // even if the list holds both quests, and a null list gives null, which is not true and
        // sends nothing.
        if (quests?.Exists(quest => quest is
            { IsAccomplished: true, Id: FIRST_MAIN_HALL_QUEST_ID_HUMAN or FIRST_MAIN_HALL_QUEST_ID_ELVES }) == true)
            attribution.SendAttributionEvent(AttributionEventType.Retention10);
    }
}

public sealed class AttributionTriggersConfiguration : QuorConfigurationMapping
{
    protected override void BindControllers() => Controller<AttributionTriggers>();
}
