/*
 * Checks which files the download strategies want, and in what order, for bundles and buildings
 * offered by the content server. A test gives roles their answers, such as season, events, chapter
 * or city, and offers files under a strategy and perhaps a tag. StartReady comes after that, so
 * that the client starts with all of it in place. Wanted condenses the handler's four lists into
 * one string to compare; the last test goes through the missing-template signal instead.
 */
using Tessary.Client.Core.Content.Downloads;
using Tessary.Client.Core.Content.Manifests;
using Tessary.Client.Core.Content.Strategies;
using Tessary.Client.Core.Frame.Devices;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.City;
using Tessary.Client.Game.City.Seasons;
using Tessary.Client.Game.Events.Calendar;
using Tessary.Client.Game.Quests.Milestones;
using Tessary.Client.Game.Research;
using Tessary.Client.Game.Research.Features;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Tests.Core.Content.Strategies;

using static Tessary.Client.Core.Content.Manifests.BundleConfigStrategy;
public sealed class DownloadStrategyTests : DeliveryTest
{
    /// <summary>
    /// The files that count as required, those forced in the foreground and in the background, and the optional ones.
    /// </summary>
    private string Wanted
    {
        // The four lists are joined with "|" and the names in each with a space: "|||r o" means
        // that nothing is forced and r and o are optional. A forced file can stand in the optional
        // list as well.
        get
        {
            var all = Client.Get<IDownloadStrategyHandler>();
            IReadOnlyList<IAssetFileDownloadInfo>[] lists =
            [
                all.GetForcedAssets(), all.GetForcedAssets(DownloadBehavior.Foreground),
                all.GetForcedAssets(DownloadBehavior.Background), all.GetOptionalAssets(),
            ];
            return string.Join('|', lists.Select(list => string.Join(' ', list.Select(file => file.FileName))));
        }
    }

    [Theory]
    [InlineData(false, "r|r|r|r o w s"), InlineData(true, "|||r o w s")]
    public void Required_bundles_come_first_and_wait_for_nobody_who_plays_the_tutorial(bool sawTutorial, string expected)
    {
        Role<IScriptedPlay>().Answer("WasActive", sawTutorial);
        Role<ISeasonsDataProvider>().Answer("GetRelevantSeasons", new[] { "winter" }).Answer("CurrentSeason", "spring");
        // Autumn is neither relevant nor current and drops out. The relevant winter comes before
        // the current spring, although it is offered last.
        foreach (var (name, tag) in new[] { ("s", "spring"), ("a", "autumn"), ("w", "winter") })
            Offer(name, SEASON, tag);
        // Bundles of these strategies must not turn up in any of the four lists.
        foreach (var never in new[] { FORCED, INCLUDED, NO_MANIFEST, OFFER })
            Offer($"{never}", never);
        Offer("o", OPTIONAL);
        // Offered under two strategies, r is listed once and treated as required.
        Offer("r", OPTIONAL);
        Offer("r", REQUIRED);
        StartReady();

        // With WasActive true, r is no longer forced but merely heads the optional list.
        Assert.Equal(expected, Wanted);
        Assert.Equal(!sawTutorial, Assets.CanConsiderRequiredAssetsLoaded());
    }

    [Theory]
    [InlineData("new", 0, false, "e|e|e|"), InlineData("end", 0, false, "e|e|e|"), InlineData("running", 0, true, "||e|")]
    [InlineData("coming", 5_183_999, false, "|||e"), InlineData("coming", 5_184_000, false, "|||")]
    [InlineData("over", 0, false, "|||")]
    public void An_events_bundles_follow_its_phase(string state, int secondsLeft, bool hasMilestone, string expected)
    {
        // A new or ended event forces e in the foreground and background, a running one with a
        // milestone only in the background. A coming one makes e optional while less than 60 days
        // remain: 60 x 86,400 = 5,184,000 seconds is already too far off.
        var winter =
            Actor.Of<ISeasonalEvent>().Answer("State", state).Answer("SubType", "winter").Answer("RemainingTime", secondsLeft);
        Role<ISeasonalEventsModelDataProvider>()
            .Answer("GetSeasonalEvents", new List<ISeasonalEvent> { winter.As<ISeasonalEvent>() });
        Role<IMilestoneDataProvider>().Answer("HasMilestone", hasMilestone);
        Offer("e", EVENT, "winter");
        Offer("other", EVENT, "summer");
        StartReady();

        Assert.Equal(expected, Wanted);
    }

    [Theory]
    [InlineData(2, "|||"), InlineData(3, "|||s c"), InlineData(4, "s|s|s|s c")]
    public void A_features_bundles_come_with_its_chapter_and_are_forced_once_it_is_unlocked(int chapter, string expected)
    {
        // The tech sits in section 3, so chapter 2 wants nothing and chapter 3 makes both bundles
        // optional. In chapter 4 only the Spire is unlocked, so s is forced too while c stays
        // optional.
        Role<IFeatureModelDataProvider>().Answer("GetTechIdThatUnlocksFeature", "tech")
            .Answer("IsFeatureUnlocked", arguments => chapter == 4 && arguments[0] == FeatureId.SPIRE);
        Role<IResearchTechnologiesConfigDataProvider>()
            .Answer("GetResearchTechnologyConfigById", Actor.Of<ITechTreeTechnologyConfig>().Answer("Section", 3));
        Role<IOwnPlayerModelDataProvider>()
            .Answer("TechnologySection", Actor.Of<ITechTreeTechnologySectionConfig>().Answer("Index", chapter));
        Offer("c", CAULDRON);
        Offer("s", SPIRE);
        StartReady();

        Assert.Equal(expected, Wanted);
    }

    [Fact]
    public void What_is_missed_first_is_fetched_first()
    {
        var soon = Actor.Of<ISeasonalEvent>().Answer("State", "coming").Answer("SubType", "fair");
        Role<ISeasonalEventsModelDataProvider>()
            .Answer("GetSeasonalEvents", new List<ISeasonalEvent> { soon.As<ISeasonalEvent>() });
        Role<IFeatureModelDataProvider>().Answer("GetTechIdThatUnlocksFeature", "tech");
        Role<IResearchTechnologiesConfigDataProvider>()
            .Answer("GetResearchTechnologyConfigById", Actor.Of<ITechTreeTechnologyConfig>());
        Role<IOwnPlayerModelDataProvider>().Answer("TechnologySection", Actor.Of<ITechTreeTechnologySectionConfig>());
        Role<ISeasonsDataProvider>().Answer("CurrentSeason", "winter");
        // The offers are made in exactly the reverse of the expected order, so the result cannot
        // come from the order of offering.
        Offer("winter", SEASON, "winter");
        Offer("cauldron", CAULDRON);
        Offer("spire", SPIRE);
        Offer("event", EVENT, "fair");
        OfferBuilding("hall");
        Offer("optional", OPTIONAL);
        Offer("required");
        StartReady();

        Assert.Equal(
            "required optional hall.low hall.high event spire cauldron winter",
            string.Join(' ', Client.Get<IDownloadStrategyHandler>().GetOptionalAssets().Select(file => file.FileName)));
    }

    [Theory]
    [InlineData("a", false, "a.low b.low|a.low b.low|a.low b.low|a.low a.high b.low b.high shipped.low shipped.high")]
    [InlineData("shipped", true, "|a.low b.low||")]
    public void One_missing_building_forces_the_files_of_all_that_do_not_ship(string standing, bool isLowMemory, string expected)
    {
        Role<IShownCity>().Answer("BuildingConfigIds", new[] { standing });
        Role<ISystemMemoryInfoDataProvider>().Answer("IsLowMemoryDevice", isLowMemory);
        foreach (var name in new[] { "a", "b", "shipped" })
            OfferBuilding(name);
        // The included manifest names what ships. If "a" stands in the city, it is missing, and
        // the low files of both a and b are forced; the optional list holds both qualities of all
        // three. In the low-memory case nothing is missing, and the low files of a and b appear in
        // the foreground list alone.
        StartReady(client => client.Content.With(
            "included/ios/manifest.json", """{"CityEntityAssets":[{"referenceName":"shipped"}]}"""));

        Assert.Equal(expected, Wanted);
    }

    [Theory]
    [InlineData("hall", true), InlineData("ornament", false), InlineData("unknown", false)]
    public void A_missing_template_asks_for_a_download_only_if_that_would_bring_it(string name, bool asks)
    {
        OfferBuilding("hall");
        // Without its first quality the ornament is treated like a building the manifest does not
        // know.
        OfferBuilding("ornament").qualities.RemoveAt(0);
        StartReady();

        // Fired twice to show that a repeated report opens no second popup and tracks no second
        // error.
        Client.Get<CityTemplateNotAvailableSignal.Trigger>().Fire(name);
        Client.Get<CityTemplateNotAvailableSignal.Trigger>().Fire(name);
        Client.Host.RunFor(4);

        var open = Client.Get<IDialogModelDataProvider>().GetOpenDialogs().Select(window => window.DialogName);
        Assert.Equal(asks ? ["DownloadNeededPopup"] : [], open);
        Assert.Equal(asks ? [] : ["AssetMissingInManifest"], Client.Tracker.ErrorNames);
    }
}
