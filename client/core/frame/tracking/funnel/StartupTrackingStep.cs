/*
 * Defines the closed set of start-up steps as shared instances, each with the name for the servers
 * and the choice of server. Callers pass one of these instances to TrackStartupStepCommand, and
 * StartupTrackingController stores it, then reads ShouldSendToMasterServer to pick the receiver.
 * The instances cannot change after construction, so the model, the signal and its subscribers can
 * share them freely. The class defines no equality of its own, so comparing two steps compares
 * references, which works because no other code can create a second instance with the same name.
 */
namespace Tessary.Client.Core.Frame.Tracking.Funnel;

/// <summary>A step between the start of the program and a playable city. The steps are reported to the servers.</summary>
public sealed class StartupTrackingStep
{
    /// <summary>
    /// The member name is for the code and the string is for the servers, and the two often differ:
    /// StaticDataLoadingEntityCaps sends "static-data-loaded-entity-caps", and
    /// StaticDataLoadedItemConfigs sends "static-data-item-configs-loaded". A member can therefore
    /// be renamed freely, but a changed string arrives as a different step. The steps from
    /// AppStarted to ClickSelectRace go to the master server; from RaceSelected on, they go to the
    /// world. The position in the list has no meaning for the code, and a step holds no number, so
    /// the list does not prove the order in which steps are reached. None is only a placeholder,
    /// which the controller refuses to report.
    /// </summary>
    public static readonly StartupTrackingStep
        None = new("none"),
        AppStarted = new("app-started", toMarket: true),
        OpenedLoginScene = new("opened-login-sceen", toMarket: true),
        ClickNewPlayer = new("click-new-player", toMarket: true),
        ClickGotoLogin = new("click-goto-login", toMarket: true),
        ClickFacebookPlayer = new("click-facebook-player", toMarket: true),
        OpenedLoginArea = new("opened-login-area", toMarket: true),
        OpenedRaceSelectionScreen = new("opened-race-selection", toMarket: true),
        ClickLoginBackButton = new("click-login-back-button", toMarket: true),
        ClickRaceSelectionBackButton = new("click-race-selection-back", toMarket: true),
        ClickSelectRace = new("click-select-race", toMarket: true),
        RaceSelected = new("race-selected"),
        WaitingForStaticData = new("waiting-for-static-data"),
        StaticDataLoadedCityEntities = new("static-data-loaded-city-entities"),
        StaticDataLoadedConnectionStrategies = new("static-data-loaded-premium-connection-strategies"),
        StaticDataLoadedPremiumBuildingHintElves = new("static-data-loaded-premium-buildings-elves"),
        StaticDataLoadedPremiumBuildingHintHumans = new("static-data-loaded-premium-buildings-humans"),
        StaticDataLoadedEffects = new("static-data-loaded-effects"),
        StaticDataLoadedSpells = new("static-data-loaded-spells"),
        StaticDataLoadedUnits = new("static-data-loaded-units"),
        StaticDataLoadedResearchTechnologies = new("static-data-loaded-research-technologies"),
        StaticDataLoadedResearchTechnologySections = new("static-data-loaded-research-technology-sections"),
        StaticDataLoadedProvinceEncounters = new("static-data-loaded-province-encounters"),
        StaticDataLoadedProvinceDifficulties = new("static-data-loaded-province-difficulties"),
        StaticDataLoadedStreetNPCs = new("static-data-loaded-street-npcs"),
        StaticDataLoadingEntityCaps = new("static-data-loaded-entity-caps"),
        StaticDataLoadedAvatars = new("static-data-loaded-avatars"),
        StaticDataLoadedItemConfigs = new("static-data-item-configs-loaded"),
        StaticDataLoadedIntermediateRewardsConfigs = new("static-data-intermediate-rewards-loaded"),
        StaticDataLoadedTournamentBonusCheckpointsConfigs = new("static-data-tournament-bonus-checkpoints-loaded"),
        StaticDataLoadedWeightedRewardsConfigs = new("static-data-weighted-rewards-loaded"),
        StaticDataLoadedFlexibleRewardsConfigs = new("static-data-flexible-rewards-loaded"),
        StaticDataSetBuildings = new("static-data-loaded-set-buildings"),
        StaticDataSetOverviews = new("static-data-loaded-set-overviews"),
        StaticDataEvolvingBuildings = new("static-data-loaded-evolving-buildings"),
        StaticDataSeasonalEvents = new("static-data-loaded-seasonal-events"),
        WaitingForAssetCheck = new("waiting-for-asset-check"),
        AssetDownloadNecessary = new("asset-download-necessary"),
        WaitingForCityStartupData = new("waiting-for-city-startup-data"),
        CityStartupDataLoaded = new("city-startup-data-loaded"),
        WaitingForCityScene = new("waiting-for-city-scene"),
        CitySceneLoaded = new("city-scene-loaded"),
        QuestHUDSceneLoaded = new("quest-hud-scene-loaded"),
        ChatHUDSceneLoaded = new("chat-hud-scene-loaded"),
        BottomRightHUDSceneLoaded = new("bottom-right-hud-scene-loaded"),
        BottomCenterHUDSceneLoaded = new("bottom-center-hud-scene-loaded"),
        BottomLeftHUDSceneLoaded = new("bottom-left-hud-scene-loaded"),
        BuildingCenterHUDSceneLoaded = new("building-center-hud-scene-loaded"),
        TutorialHUDSceneLoaded = new("tutorial-hud-scene-loaded"),
        CityLoaded = new("city-loaded"),
        TopHUDOfferSceneLoaded = new("top-hud-offer-scene-loaded"),
        PlayerHUDSceneLoaded = new("player-hud-scene-loaded"),
        HelpStaticDataLoaded = new("static-data-loaded-help-configs"),
        ChallengeEventStaticDataLoaded = new("static-data-loaded-challenge-event-configs"),
        StaticDataLoadedTrophiesConfigs = new("static-data-trophies-configs"),
        StaticDataLoadedEffectConfigTooltip = new("static-data-effect-config-tooltips"),
        StaticDataLoadedQuestGiverConfigs = new("static-data-questgiver-configs"),
        StaticDataLoadedRaceSpecificResourcesConfig = new("static-race-specific-resources-config"),
        StaticDataLoadedFocusMarkerTooltipsConfig = new("static-focus-marker-tooltips-config"),
        StaticDataLoadedHintConfigs = new("static-loading-hint-config"),
        StaticDataLoadedMerchantConfigs = new("static-loading-merchants-config"),
        StaticDataLoadedFellowShipPerksConfigs = new("static-loading-fellowship-perks-config"),
        StaticDataLoadedRewardSelectionKitConfigs = new("static-loading-reward-selection-kit-config"),
        StaticDataLoadedResourceConfigs = new("static-loading-resource-config"),
        StaticDataLoadedBasicValues = new("static-loading-basic-values"),
        StaticDataLoadedNotificationFilters = new("static-loading-notification-filters"),
        StaticDataLoadedProvidedRequirements = new("static-loading-provided-requirements"),
        StaticDataLoadedVideoAds = new("static-loading-video-ads"),
        StaticDataLoadedVideoAdRewards = new("static-loading-video-ad-rewards"),
        StaticDataLoadedSubstitutedAncientWonderEffects = new("static-loading-substituted-aw-effects");

    /// <summary>
    /// Private, so that the fields above stay the only instances and the comparison with None is
    /// reliable. The tuple sets both properties at once. Without the second argument a step goes to
    /// the world: new("race-selected") gives the name "race-selected" and false, while
    /// new("app-started", toMarket: true) gives true and goes to the master server. A new step for
    /// the master server must therefore set the flag explicitly.
    /// </summary>
    private StartupTrackingStep(string name, bool toMarket = false) => (Name, ShouldSendToMasterServer) = (name, toMarket);

    /// <summary>The name that the servers expect, including its spelling mistakes.</summary>
    public string Name { get; }

    /// <summary>Whether the step is reported to the login server. All other steps are reported to the game server.</summary>
    public bool ShouldSendToMasterServer { get; }

    /// <summary>
    /// Meant for log lines, not for the servers, which receive Name alone. For RaceSelected it
    /// gives "Name: race-selected, SendToMasterServer: False".
    /// </summary>
    public override string ToString() => $"Name: {Name}, SendToMasterServer: {ShouldSendToMasterServer}";
}
