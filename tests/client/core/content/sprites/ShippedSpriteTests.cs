/*
 * Runs the sprite resolvers of a client with a world against the pictures that ship with it. One
 * test walks the world's own tables and asks for the picture of what they name; the others check
 * single rules, such as shared pictures, the player's race and what happens on a miss. Only the
 * player and the account controller are actors. A miss shows in one of three ways, as null, as the
 * unknown icon or in the tracker, so the tests look at the result and at the reports.
 */
using Tessary.Api.Json;
using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Content.Sprites;
using Tessary.Client.Core.Content.StaticData;
using Tessary.Client.Game.Army;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.City.Streets;
using Tessary.Client.Game.Inventory;
using Tessary.Client.Game.Inventory.Spells;
using Tessary.Client.Game.Quests;
using Tessary.Client.Game.Research;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Tests.Core.Content.Sprites;

/// <summary>The resolvers with the real pictures.</summary>
public sealed class ShippedSpriteTests : IDisposable
{
    private const string Unknown = "ui_icon_res_unknown";

    /// <summary>
    /// Kept as a field because tests change the race while the client is running.
    /// </summary>
    private readonly Actor player = Actor.Of<IOwnPlayerModelDataProvider>().Answer("Race", Race.Humans);
    private readonly TestClient client;

    public ShippedSpriteTests() => client = TestClient.WithWorld(rebind: container =>
    {
        container.Bind<IOwnPlayerModelDataProvider>().ToInstance(player.As<IOwnPlayerModelDataProvider>());
        Actor.Bind<IAccountController>(container);
    });

    public void Dispose() => client.Dispose();

    [Fact]
    public void Everything_that_the_world_names_has_its_picture()
    {
        // Reads the rows from the tables of the running world, so a row added there is checked
        // without a change here.
        List<T> Table<T>(StaticDataConfiguration<T> file) =>
            WireJson.Deserialize<List<T>>(client.World.Tables.Read(file.GetBaseFileName()))!;
        var (units, quests) = (client.Get<IUnitSpriteResolver>(), client.Get<IQuestSpriteResolver>());
        var unitRows = Table(StaticDataConfiguration.UNIT_CONFIGS);
        // The resolver gets a config that answers its asset name only.
        var unitConfigs = unitRows.ConvertAll(row => With<IUnitConfig>("UnitAssetName", row.unitAssetName));
        Sprite?[] sprites =
        [
            .. Table(StaticDataConfiguration.CITY_ENTITY_CONFIGS).SelectMany(row => row.production?.products ?? [])
                .Select(row => client.Get<IProductSpriteResolver>().GetSpriteForProduct(row.asset_name)),
            .. unitConfigs.Select(units.GetSpriteForUnit),
            .. unitConfigs.Select(units.GetBigSpriteForUnit),
            .. unitRows.Select(row => units.GetSpriteForUnitClass(UnitClass.UnitClassById(row.unitClass)!)),
            .. Table(StaticDataConfiguration.SPELL_CONFIGS)
                .Select(row => client.Get<ISpellSpriteResolver>().GetSpriteForSpell(With<ISpell>("Id", row.id))),
            .. Table(StaticDataConfiguration.QUEST_GIVER_CONFIGS)
                .SelectMany(row => new[] { quests.GetQuestGiverPortrait(row.id), quests.GetQuestGiverBody(row.id) }),
            .. Table(StaticDataConfiguration.CONNECTION_STRATEGIES).Where(row => row.type != ConnectionStrategyType.STANDALONE)
                .Select(row => client.Get<ICitySpriteResolver>().GetConnectionStrategySprite(new ConnectionStrategy(row))),
            .. Market.GetAllMarkets().Select(client.Get<IMarketSpriteResolver>().GetSpriteForMarket),
        ];

        // A missing picture can come back as the unknown icon, which is not null, so the reported
        // problems are checked as well. Joined into one text, they are all named when the test
        // fails.
        Assert.Equal("", string.Join('\n', client.Problems.Distinct()));
        // An unknown quest giver is tracked as an event and not as an error, and the worker's
        // picture is returned for it, so neither of the other checks would notice.
        Assert.DoesNotContain(client.Tracker.Events, each => each.Name == "QuestGiverNotFound");
        Assert.DoesNotContain(null, sprites);
    }

    /// <summary>
    /// The number at the end of an id does not count: INS_UNIT_LM_2 leads to "ins_unit_lm". The big
    /// unit picture also depends on the race, the small one does not. An unknown id and a missing
    /// config both end at the unknown icon.
    /// </summary>
    [Theory]
    [InlineData("INS_UNIT_LM_2", "ui_icon_res_ins_unit_lm", "ui_icon_instantitem_unit_lm_elves")]
    [InlineData("INS_KP_AW_12", "ui_icon_res_ins_kp_aw", "ui_icon_instantitem_kp_aw")]
    [InlineData("INS_REV_VIDEOAD_SQD", "ui_icon_res_ins_videoads", "ui_icon_instantitem_videoads")]
    [InlineData("INS_NOTHING_1", Unknown, Unknown)]
    [InlineData(null, Unknown, Unknown)]
    public void Items_of_a_kind_share_their_pictures(string? id, string small, string big)
    {
        player.Answer("Race", Race.Elves);
        var (items, config) = (client.Get<IItemSpriteResolver>(), id is null ? null : With<IItemConfig>("Id", id));

        Assert.Equal(
            (small, big), (items.GetSmallSpriteForItemConfig(config)!.Name, items.GetBigSpriteForItemConfig(config)!.Name));
        // The small and the big request each report their miss, which makes two.
        Assert.Equal(small == Unknown ? 2 : 0, client.Tracker.ErrorNames.Count(name => name == "CouldNotFindSpriteForItem"));
    }

    /// <summary>
    /// The race matters for some ids only: unit_1 changes from "hb_lm" to "eb_lm", while unit_5
    /// shows "eb_hr" to both.
    /// </summary>
    [Theory]
    [InlineData("set_connection", "set_connection", "set_connection")]
    [InlineData("trader", "ui_icon_trader", "ui_icon_trader")]
    [InlineData("unit_1", "ui_icon_res_hb_lm", "ui_icon_res_eb_lm")]
    [InlineData("unit_5", "ui_icon_res_eb_hr", "ui_icon_res_eb_hr")]
    [InlineData("population", "ui_icon_res_population_humans", "ui_icon_res_population_elves")]
    [InlineData("not_yet_downloaded", Unknown, Unknown)]
    public void Effect_icons_follow_the_players_people(string id, string forHumans, string forElves)
    {
        var effects = client.Get<IEffectSpriteResolver>();
        Assert.Equal(forHumans, effects.GetSpriteForEffectMetaData(id)!.Name);
        // The same resolver is asked again after the change, so it may not remember the race or
        // the picture by id alone.
        player.Answer("Race", Race.Elves);

        Assert.Equal(forElves, effects.GetSpriteForEffectMetaData(id)!.Name);
        // Asking for the icon of an unknown id must not leave a new resource type behind.
        Assert.Null(ResourceType.GetExistingResourceType("not_yet_downloaded"));
    }

    [Fact]
    public void The_worker_stands_in_for_a_giver_without_picture()
    {
        var quests = client.Get<IQuestSpriteResolver>();

        Assert.Equal("humans_mentor_body", quests.GetMentorBody()!.Name);
        // An id that nobody has is noted as an event with that id, whereas the empty id in the
        // next call is an error. Both get the worker.
        Assert.Equal("humans_worker_portrait", quests.GetQuestGiverPortrait("nobody")!.Name);
        Assert.Equal("humans_worker_body", quests.GetQuestGiverBody(With<IQuest>("QuestGiverId", ""))!.Name);
        Assert.Equal(["QuestGiverIdNull"], client.Tracker.ErrorNames);
        Assert.Equal(
            "nobody", client.Tracker.Events.Single(each => each.Name == "QuestGiverNotFound").Attributes["questGiverId"]);
        // The resource is found inside a longer icon name, "marble" in "good_marble_big"; an empty
        // name gives UNKNOWN and not null.
        Assert.Equal(ResourceType.MARBLE, quests.ConvertIconTypeToResourceType("good_marble_big"));
        Assert.Equal(ResourceType.UNKNOWN, quests.ConvertIconTypeToResourceType(""));
    }

    [Fact]
    public void A_miss_is_reported_only_where_a_picture_is_owed()
    {
        var (sprites, sections) = (client.Get<IBaseSpriteResolver>(), client.Get<ITechnologySectionSpriteProvider>());
        // A later call in the chain runs only if the one before gave null, so a null at the end
        // proves all three.
        Assert.Null(sprites.GetUiIcon("nothing") ?? sprites.GetOptionalSprite("") ?? sections.GetSectionBannerByIndex(null));
        Assert.Empty(client.Problems);

        Assert.Equal(Unknown, sprites.GetSpriteForName("nothing")!.Name);
        // These two report their miss as the call above does, but return null and not the unknown
        // icon. The index 999 is an error where the null index was not.
        Assert.Null(sprites.GetSpriteWithErrorTracking("ui/nothing") ?? sections.GetSectionBannerByIndex(999));
        Assert.Equal(["SpriteForNameNotFound", "MissingSpriteInResources", "SectionBannerNotFound"], client.Tracker.ErrorNames);
    }

    /// <summary>
    /// Makes an object that has an answer for one member, enough for a resolver that reads no
    /// other.
    /// </summary>
    private static T With<T>(string member, object value) where T : class => Actor.Of<T>().Answer(member, value).As<T>();
}
