using System.Text;
using Tessary.Api.Json;
using Tessary.Api.Records;
using Tessary.Api.Services;

namespace Tessary.Api.Tests;

public sealed class ResponseDecodingTests
{
    private const string Position = "{'__class__':'PositionVO','x':1,'y':2}";
    private const string Entity = "{'__class__':'CityMapEntityVO'}";
    private const string Premium = "'requestClass':'CityResourcesService','requestMethod':'getPremium'";
    private const string Slow = "W Parsing slow generic server Response: OddService method: odd";

    private readonly RecordingWireLog log = new();

    public static string Describe(ServerResponse? response) => response is null
        ? "null"
        : $"{response.GetType().Name} #{Samples.Describe(response.RequestId)} "
            + Samples.Describe(response.GetType().GetProperty("ResponseData")?.GetValue(response));

    [Theory]
    [InlineData("CityResourcesService.getPremium", "null", "ResponseCityResourcesServiceGetPremium #7 0", "")]
    [InlineData("TradeService.cancelTrade", "null", "ResponseTradeServiceCancelTrade #7 False", "")]
    [InlineData("cityMapService.reset", "[]", "ResponseCityMapServiceReset #7 []", "")]
    [InlineData("CityMapService.reset", "{}", "ServerResponse #7 null", "W Error parsing|E Error deserializing data of List<")]
    [InlineData("StartupService.getData", "null", "ServerResponse #7 null", "found Null|E Error deserializing data of StartupVO")]
    [InlineData("WorldMapScoutService.removeScout", "[1,'a']", "ResponseWorldMapScoutServiceRemoveScout #7 [1, 'a']", "")]
    [InlineData("OddService.odd", Position, "ServerResponse`1 #7 PositionVO(1, 2)", Slow)]
    [InlineData("OddService.odd", "[1,2]", "ServerResponse`1 #7 [1, 2]", Slow)]
    [InlineData("OddService.odd", "1.5", "ServerResponse`1 #7 1.5", Slow)]
    [InlineData("OddService.odd", "[]", "ServerResponse #7 null", Slow)]
    [InlineData("OddService.odd", "{'__class__':'System.Object'}", "ServerResponse #7 null", Slow)]
    public void Data_is_typed_by_service_and_method(string name, string data, string expected, string logged) => AssertDecodes(
        Envelope(name.Split('.')[0], name.Split('.')[1], data), expected, logged);

    [Theory]
    [InlineData(
        $"{{'order':1,'__class__':'ServerResponseVO',{Premium},'requestId':7,'responseData':5,'clientVersionNumber':[1]}}",
        "ResponseCityResourcesServiceGetPremium #7 5", "")]
    [InlineData(
        $"{{'responseData':5,'__class__':'ServerResponseVO',{Premium},'requestId':7}}",
        "ResponseCityResourcesServiceGetPremium #7 5", "W Not all values found at start of ServerResponse")]
    [InlineData($"{{{Premium},'responseData':5}}", "ResponseCityResourcesServiceGetPremium #0 5", "Servicemethod: getPremium")]
    [InlineData(
        $"{{'__class__':'ServerResponseVO',{Premium},'requestId':7}}",
        "ServerResponse #7 null", "E No responseData property found in CityResourcesService method getPremium")]
    [InlineData(Position, "ServerResponse`1 #-1 PositionVO(1, 2)", "creating vo instead")]
    [InlineData("{'__class__':'OddVO'}", null, "creating vo instead|W Error parsing")]
    [InlineData("{}", null, "does not seem to be of type server response|W Error parsing")]
    [InlineData("[5]", null, "W Error parsing")]
    [InlineData("null", "null", "")]
    public void Envelopes_of_any_shape_are_survived(string item, string? expected, string logged) =>
        AssertDecodes(item, expected, logged);

    [Fact]
    public void Placed_buildings_are_flattened()
    {
        var response = Decode($"[{Envelope("CityMapService", "placeBuilding", $"[{Entity},[{Entity},{Entity}]]")}]")!.Single();

        Assert.Equal(3, Assert.IsType<ResponseCityMapServicePlaceBuilding>(response).ResponseData.Count);
    }

    [Fact]
    public void A_body_cut_off_anywhere_gives_nothing()
    {
        var body = $"[{Envelope("CityMapService", "reset", $"[{Entity}]")},{Position}]";

        Assert.All(Enumerable.Range(0, body.Length), length => Assert.Null(Decode(body[..length])));
        Assert.Null(Decode("{}"));
        Assert.Null(Decode("[] []"));
        Assert.Equal(2, Decode("\uFEFF" + body)!.Count);
    }

    [Fact]
    public void No_corruption_makes_the_decoder_throw()
    {
        var random = new Random(1);
        var data = (StartupVO)new Samples(2).Value(typeof(StartupVO), depth: 2);
        var whole = ServerResponseWriter.Write([new ResponseStartupServiceGetData { ResponseData = data }]);
        for (var round = 0; round < 2000; round++)
        {
            var body = whole.ToArray();
            body[random.Next(body.Length)] = (byte)"{}[]\",:\\0e-n\xff"[random.Next(13)];
            Assert.Null(Record.Exception(() => new JsonServerResponsesConverter(log).CreateResponses(body)));
        }
    }

    private static string Envelope(string service, string method, string data) =>
        $"{{'__class__':'ServerResponseVO','requestClass':'{service}','requestMethod':'{method}',"
        + $"'requestId':7,'responseData':{data}}}";

    // Whatever becomes of the item, the response behind it must still be read.
    private void AssertDecodes(string item, string? expected, string logged)
    {
        var responses = Decode($"[{item},{Envelope("TradeService", "cancelTrade", "true")}]")!;

        Assert.Equal(new[] { expected, "ResponseTradeServiceCancelTrade #7 True" }.OfType<string>(), responses.Select(Describe));
        log.AssertLines(logged);
    }

    private List<ServerResponse?>? Decode(string json) =>
        new JsonServerResponsesConverter(log).CreateResponses(Encoding.UTF8.GetBytes(json.Replace('\'', '"')));
}
