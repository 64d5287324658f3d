using System.Net;
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text.Json.Nodes;

namespace Tessary.World.Tests.Features;

public sealed class RoadTests() : WorldTest(StartingWorld.Fresh)
{
    [Theory]
    [InlineData("humans", "Humans", 23, 11, 17)]
    [InlineData("elves", "Elves", 18, 9, 16)]
    public async Task A_newcomer_reaches_the_city_that_the_tutorial_expects(
        string race, string label, int hutX, int hutY, int trails)
    {
        var client = await NewPlayerAsync(race);
        Assert.True(client.Session.raceSelected);
        Assert.All(
            (await client.AskAsync(new RequestManifestServiceGetManifests())).ResponseData,
            manifest => Assert.Equal("seasonal_event", manifest.type));

        var reply = await client.DoAsync(new RequestStartupServiceGetData());

        var startup = reply.One<ResponseStartupServiceGetData>().ResponseData;
        var entities = startup.city_map.entities.ConvertAll(entity => (entity.cityentity_id, entity.x, entity.y));
        Assert.Equal([($"H_{label}_Townhall_1", 15, 0), ($"Z_{label}_WorkerHut_1", hutX, hutY)], entities[..2]);
        Assert.Equal(Enumerable.Repeat($"S_{label}_Trail", trails), entities[2..].Select(entity => entity.cityentity_id));
        Assert.Equal((client.Guest.playerId, client.Guest.name), (startup.user_data.player_id, startup.user_data.user_name));
        Assert.Equal("tutorial", Assert.Single(reply.One<ResponseQuestServiceGetUpdates>().ResponseData).type);
        Assert.Equal(
            ["cauldron", "guild", "lastUsedGobletResult", "runningBattle", "runningDiplomacy", "runningScout"],
            typeof(StartupVO).GetFields().Where(field => field.GetValue(startup) is null).Select(field => field.Name).Order());
    }

    [Theory]
    [InlineData(
        "humans", "R_Humans_Residential_2 15,9|P_Humans_Workshop_1 18,7|A_Humans_Statue_1 22,4|Z_Humans_WorkerHut_2 21,0")]
    [InlineData("elves", "R_Elves_Residential_2 15,8|P_Elves_Workshop_1 18,6|A_Elves_Signpost_1 22,4|Z_Elves_WorkerHut_2 21,0")]
    public async Task Completing_the_tutorial_builds_its_city_once(string race, string buildings)
    {
        var client = await NewPlayerAsync(race);

        var reply = await client.DoAsync(new RequestTutorialServiceComplete());

        var entities = reply.One<ResponseTutorialServiceComplete>().ResponseData.entities;
        Assert.Subset(
            entities.Select(each => $"{each.cityentity_id} {each.x},{each.y}").ToHashSet(), buildings.Split('|').ToHashSet());
        Assert.All(entities, entity => Assert.True(entity.connected));
        Assert.IsType<ProductionFinishedVO>(entities.Single(each => each.type == "production").state);
        Assert.Contains(reply.One<ResponseQuestServiceGetUpdates>().ResponseData, quest => quest.type == "story");
        Assert.Equal((1, 0), (reply.Stock()["relic_marble"], reply.Stock()["marble"]));

        await client.DoAsync(new RequestCityMapServiceRemoveBuilding(entities[^1].id));
        var before = await client.SnapshotAsync();
        await client.DoAsync(new RequestTutorialServiceComplete());
        Assert.Equal(before, await client.SnapshotAsync());
    }

    [Fact]
    public async Task The_tables_can_be_read_and_agree_with_each_other_and_the_start_up_data()
    {
        var client = await NewPlayerAsync();
        var version = (MobileVersionResponseVO)await client.MasterAsync("version", new MobileVersionRequestVO { version = "1" });
        Assert.Equal(38, version.staticFiles.Count);
        foreach (var name in version.staticFiles.Keys)
            await client.TableAsync<AbstractVO>(version, name);

        var startup = await client.StartupAsync();
        var goods = (await client.TableAsync<GoodConfigurationVO>(version, "xml.balancing.Goods")).ToDictionary(good => good.id);
        var buildings =
            (await client.TableAsync<CityEntityVO>(version, "xml.balancing.city.Buildings")).ToDictionary(each => each.id);
        var technologies = await client.TableAsync<ResearchTechnologyConfigVO>(version, "xml.balancing.ResearchTechnologies");
        var products = buildings.Values.SelectMany(building => building.production?.products ?? []).ToList();
        IEnumerable<CityResourceVO> amounts =
        [
            .. buildings.Values.Select(building => building.requirements.resources),
            .. technologies.Select(each => each.requirements),
            .. products.Select(product => product.revenue),
            .. products.Select(product => product.requiredResources).OfType<CityResourceVO>(),
        ];
        Assert.All(amounts.SelectMany(each => each.resources.Keys).Distinct(), id => Assert.Contains(id, goods));
        Assert.All(startup.resourceSets.SelectMany(set => set.resourceIds), id => Assert.Contains(id, goods));
        Assert.All(
            goods.Values.Where(good => good.limitStorage), good => Assert.Contains(good.id, startup.resources_cap.resources));
        Assert.All(
            technologies.SelectMany(each => each.rewards).Where(each => each.type == "building"),
            each => Assert.Contains(each.value, buildings));
        Assert.Distinct(buildings.Values.Select(building => (building.base_name, building.level)));
        Assert.Equal(25, startup.premium_prices.DistinctBy(price => price.feature_id).Count());

        // No hall may cost more than the one before it can store.
        foreach (var hall in buildings.Values.Where(each => each is { type: "main_building", level: > 1 }))
        {
            var caps = buildings[$"{hall.base_name}_{hall.level - 1}"].capacity.resources;
            var costs = hall.upgradeRequirements.resources.resources;
            Assert.All(caps, cap => Assert.True(costs.GetValueOrDefault(cap.Key) <= cap.Value, hall.id));
        }
    }

    [Fact]
    public async Task The_content_network_serves_what_is_on_its_shelf_and_nothing_else()
    {
        var (http, assets) = (NewClient().Http, $"{World.ContentAddress}/prod/ios");
        var empty = await http.GetStringAsync($"{assets}/manifest_checksum_v5-202601011200000000");
        World.Assets.Publish("icons.bundle", [1, 2, 3]);
        World.Assets.Manifest = """{"UIAssets":[{"referenceName":"icon"}]}""";

        var version = await http.GetStringAsync($"{assets}/manifest_checksum_v5-202601011200000001");
        var files = (string)JsonNode.Parse(await http.GetStringAsync($"{assets}/manifest_v5_{version}.json"))!["BaseURL"]!;
        var texts = JsonNode.Parse(await http.GetStringAsync($"{assets}/loca_manifest_v6-1"))!;

        Assert.NotEqual(empty, version);
        Assert.Equal([1, 2, 3], await http.GetByteArrayAsync(files + "icons.bundle"));
        Assert.Equal(files, texts["BaseURL"] + "/");
        foreach (var url in (string[])[
            $"{assets}/manifest_v5_{empty}.json", files + "..%2F..%2Fworld.db", $"{World.Address}/nowhere"])
            Assert.Equal(HttpStatusCode.NotFound, (await http.GetAsync(url)).StatusCode);
    }

    [Fact]
    public async Task Every_request_of_the_catalogue_gets_a_typed_answer_or_a_soft_refusal_even_with_empty_parameters()
    {
        var client = await NewPlayerAsync();
        foreach (var type in ServiceCatalogue.RequestTypes)
        {
            var empty = ServiceCatalogue.ParametersOf(type).Select(EmptyValueOf).ToArray();
            var request = (ServerRequest)Activator.CreateInstance(type, empty)!;

            var reply = await client.SendAsync(request);

            if (reply is [ResponseExceptionServiceException refusal, ..])
                Assert.IsType<SoftGameExceptionVO>(refusal.ResponseData);
            else if (request.GetResponseMessageType() is { } expected && expected != typeof(VoidResponse))
                Assert.IsType(expected, reply[0]);
            Assert.All(reply, response => Assert.Equal(request.RequestId, response.RequestId));
        }

        static object? EmptyValueOf(PropertyInfo parameter) =>
            parameter.PropertyType.IsPrimitive ? RuntimeHelpers.GetUninitializedObject(parameter.PropertyType) : null;
    }

    [Fact]
    public async Task Nothing_about_the_city_is_pushed_before_the_client_has_asked_for_it()
    {
        var client = await NewPlayerAsync();
        await client.DoAsync(new RequestTutorialServiceComplete());
        Pass(86_400);

        var reply = await client.DoAsync(
            new RequestManifestServiceGetManifests(), new RequestMobileServiceGetSocketInfo(), new RequestAmbrinServiceGetData());

        Assert.Equal(3, reply.Count);
    }
}
