/*
 * Checks which bundle, asset and tag the sprite resolvers ask for, without real pictures. The
 * constructor binds actors in place of the asset, spire, event and player providers, and a test
 * sets their answers before it calls a resolver. Picture answers the sprite requests with a fresh
 * sprite and notes the request in names, where NameOf and AssetOf look it up. Settings are written
 * as XML by Describe and loaded by the client's own loader, so Describe has to come first.
 */
using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Events.Calendar;
using Tessary.Client.Game.Events.Leagues;
using Tessary.Client.Game.Fellowships.Adventures;
using Tessary.Client.Game.Quests;
using Tessary.Client.Game.Social.Players;
using Tessary.Client.Game.Social.Portraits;
using Tessary.Client.Game.Spire;
using Tessary.Client.Game.Spire.Cauldron;
using Tessary.Client.Game.Spire.Chests;
using Tessary.Client.Game.Spire.Map;

namespace Tessary.Client.Tests.Core.Content.Sprites;

/// <summary>What the resolvers ask of the bundles. Every picture exists here, and is named "bundle:asset" and its tag.</summary>
public sealed class BundleSpriteTests : IDisposable
{
    private readonly Actor assets = Actor.Of<IAllAssetsProvider>();
    private readonly Actor spire = Actor.Of<ISpireDataProvider>();
    private readonly Actor currencyEvents = Actor.Of<ICurrencyEventDataProvider>();
    private readonly Dictionary<Sprite, string> names = [];
    private readonly TestClient client;

    public BundleSpriteTests()
    {
        // Both ways of asking lead to Picture, so these tests do not show whether a resolver
        // treats a picture as optional.
        assets.Answer("GetUISprite", Picture).Answer("GetSpriteIfAvailable", Picture);
        client = TestClient.Idle(container =>
        {
            container.Bind<IAllAssetsProvider>().ToInstance(assets.As<IAllAssetsProvider>());
            container.Bind<ISpireDataProvider>().ToInstance(spire.As<ISpireDataProvider>());
            container.Bind<ICurrencyEventDataProvider>().ToInstance(currencyEvents.As<ICurrencyEventDataProvider>());
            // The "elves" in the expected names comes from this answer.
            Actor.Bind<IOwnPlayerModelDataProvider>(container).Answer("Race", Race.Elves);
        });
    }

    public void Dispose() => client.Dispose();

    [Fact]
    public void Quest_givers_dress_for_the_running_event()
    {
        var quests = client.Get<IQuestSpriteResolver>();
        Assert.Equal("questgivers:elves_general_body", NameOf(quests.GetGeneralQuestGiverBody()));

        // The event begins after the resolver has been used once, so the resolver must look for it
        // on each call and not keep its first finding.
        currencyEvents.Answer("GetNewOrActiveEvent", Actor.Of<ISeasonalEvent>().Answer("SubType", "lanterns"));

        Assert.Equal("questgivers:elves_general_body lanterns", NameOf(quests.GetGeneralQuestGiverBody()));
    }

    /// <summary>
    /// LOCKED adds "_locked" and COMPLETED "_solved", while UNLOCKED, or no waypoint at all, leaves
    /// the bare type. Only the completed switch has a stump. The checkmark follows the type and not
    /// the state: "switch_circle" is cut to "switch", and a flag has none.
    /// </summary>
    [Theory]
    [InlineData("green", WaypointState.LOCKED, "green_locked", null, "ui_icon_green_checkmark")]
    [InlineData(
        "switch_circle", WaypointState.COMPLETED, "switch_circle_solved", "switch_active_pin", "ui_icon_switch_checkmark")]
    [InlineData("switch_circle", null, "switch_circle", null, "ui_icon_switch_checkmark")]
    [InlineData("flag", WaypointState.UNLOCKED, "flag", null, null)]
    public void Waypoints_show_their_state(string type, WaypointState? state, string icon, string? stump, string? checkmark)
    {
        var adventure = client.Get<IFellowshipAdventureSpriteResolver>();
        // A null state stands for a waypoint that is missing altogether, so the resolver has just
        // the config to go by.
        var waypoint = state is null ? null : Actor.Of<IWaypoint>().Answer("State", state).As<IWaypoint>();
        var config = Actor.Of<IWaypointConfig>()
            .Answer("Type", new FellowshipAdventureWaypointType(type)).Answer("IsFlagTypeNode", type == "flag")
                .As<IWaypointConfig>();

        Assert.Equal(icon, AssetOf(adventure.GetFellowshipAdventureWaypointIcon(waypoint, config)));
        Assert.Equal(stump, AssetOf(adventure.GetFellowshipAdventureWaypointStumpIcon(waypoint, config)));
        Assert.Equal(checkmark, AssetOf(adventure.GetFellowshipAdventureCheckmark(waypoint, config)));
    }

    [Fact]
    public void Composed_names_are_those_of_the_bundles()
    {
        var (cauldron, tower) = (client.Get<ICauldronSpriteResolver>(), client.Get<ISpireSpriteResolver>());

        Assert.Equal(
            "cauldron_ui:ui_background_cauldron_elves_state2_02",
            NameOf(cauldron.GetBackgroundsAccordingToCauldronState(CauldronState.Brewing).Second));
        // This state has no backgrounds, which shows as a default pair.
        Assert.Equal(default, cauldron.GetBackgroundsAccordingToCauldronState(CauldronState.UsingGoblets));
        Assert.Equal("cauldron_ui:ui_background_cauldroneffects_elves", NameOf(cauldron.GetStudyingWindowBackground()));
        Assert.Equal("mysterychest:mysterychest_epic_open", NameOf(tower.GetOpenMysteryChest(MysteryChestRarity.EPIC)));
        // The mini map is made of two pictures, counted from 0.
        Assert.Equal(["peak_mini_0", "peak_mini_1"], tower.GetSpireMiniMap("peak").Select(AssetOf));
        var bard = client.Get<IPortraitAssetProvider>().GetPlayerPortrait("portraitIdBard");
        // The id is turned from camel case into words joined by underscores, "portraitIdBard" into
        // "portrait_id_bard".
        Assert.Equal("portraits:portrait_id_bard", NameOf(bard));
    }

    [Fact]
    public void A_league_is_described_in_its_bundle()
    {
        Describe("""
            <EventLeagueSpriteConfigCollection>
              <EventLeagueSpriteConfigCollection.spriteConfigs>
                <Item key="2" banner="flag" decoration="laurel" circle-full="ring" />
              </EventLeagueSpriteConfigCollection.spriteConfigs>
            </EventLeagueSpriteConfigCollection>
            """);
        // GetAsset gives this collection whatever is asked for, so the test covers the reading of
        // the entries and not the name of the asset.
        assets.Answer("GetAsset", client.Stage.Assets.LoadSettings<EventLeagueSpriteConfigCollection>("Described"));
        var leagues = client.Get<IEventLeagueSpriteResolver>();

        var second = leagues.GetLeagueSpriteConfig(2)!;

        Assert.Equal(
            ("flag", "laurel", "ring"), (AssetOf(second.Banner), AssetOf(second.Decoration), AssetOf(second.CircleFull)));
        // Key 3 is not described: the result is null and one error is tracked, while the lookup of
        // key 2 adds none.
        Assert.Null(leagues.GetLeagueSpriteConfig(3));
        Assert.Equal(["EventLeagueSpriteConfigCollectionMisconfigured"], client.Tracker.ErrorNames);
    }

    /// <summary>
    /// The enemy's own figure stands at count / 2, and the sizes step down from it to both sides
    /// until they reach small. Four small figures can all differ; a fifth has to repeat one. With a
    /// boss, five places need two medium and two small figures, so none repeats.
    /// </summary>
    [Theory]
    [InlineData(SpireMapPointSize.Boss, 5, "small medium boss medium small", 5)]
    [InlineData(SpireMapPointSize.Boss, 4, "small medium boss medium", 4)]
    [InlineData(SpireMapPointSize.Small, 4, "small small small small", 4)]
    [InlineData(SpireMapPointSize.Small, 5, "small small small small small", 4)]
    public void Negotiators_shrink_towards_the_ends_and_repeat_only_if_they_must(
        SpireMapPointSize size, int count, string sizes, int different)
    {
        // Keys and values are paired by position: portraits run up to 4 for Small and up to 2 for
        // Medium.
        Describe("""<EncounterSizeMaxPortrait all-serialized-keys="Small Medium" all-values="4 2" />""");
        var figures = client.Stage.Assets.LoadSettings<EncounterSizeMaxPortrait>("Described");
        // For a boss this gives "boss_unit_3". In the small rows it is one of the four small
        // figures, so the neighbours must avoid it to reach four different ones.
        var own = $"{size}_unit_3".ToLowerInvariant();
        var level = new SpireEncounterImages { SpireMapImageData = [new() { Id = 7, ImagePath = own }] };
        // The second argument is the bundle, which tells the request for the portrait counts from
        // the one for the images of the level.
        assets.Answer("GetAsset", arguments => arguments[1] is "spire_body" ? figures : level);
        // The id 7 has to agree in the image data, the active point and the call below, or the own
        // figure is not found.
        spire.Answer("GetActiveSpirePoint", Actor.Of<ISpireMapPoint>().Answer("Id", 7))
            .Answer("GetSpireMapPointConfig", Actor.Of<ISpireMapPointConfig>().Answer("Size", size));

        // Asks repeatedly, so that neighbours picked differently from call to call still have to
        // keep the sizes and the number of different figures.
        for (var round = 0; round < 20; round++)
        {
            var row = client.Get<ISpireSpriteResolver>().GetDiplomacyPortraits(7, count).Select(AssetOf).ToList();

            Assert.Equal(sizes, string.Join(' ', row.Select(name => name!.Split('_')[0])));
            Assert.Equal((own + "_body", different), (row[count / 2], row.Distinct().Count()));
        }
    }

    private void Describe(string xml) => client.Content.With("settings/Described.xml", xml);

    /// <summary>
    /// A sprite that did not come from Picture is not in names and fails here with a
    /// KeyNotFoundException.
    /// </summary>
    private string? NameOf(Sprite? sprite) => sprite is null ? null : names[sprite];

    /// <summary>
    /// Drops the bundle but keeps a tag, so an unexpected tag still fails the comparison.
    /// </summary>
    private string? AssetOf(Sprite? sprite) => NameOf(sprite)?.Split(':')[1];

    /// <summary>
    /// The arguments are asset, bundle and tag, in that order. TrimEnd removes the blank that an
    /// absent tag leaves behind.
    /// </summary>
    private Sprite Picture(object?[] arguments)
    {
        var sprite = new Sprite(Texture.Placeholder);
        names[sprite] = $"{arguments[1]}:{arguments[0]} {arguments[2]}".TrimEnd();
        return sprite;
    }
}
