using System.Text;
using Tessary.Api.Json;
using Tessary.Api.Records;
using Tessary.Api.Services;

namespace Tessary.Api.Tests;

public sealed class RequestEncodingTests
{
    public static TheoryData<ServerRequest, string> Parameters => new()
    {
        { new RequestStartupServiceGetData(), "[]" },
        { new RequestCityMapServiceCancelUpgrade(5), "[5,0,0]" },
        { new RequestCityMapServiceCancelUpgrade(5, null, null), "[5,null,null]" },
        { new RequestCityMapServiceUnlockArea(1, 2, "<ü>"), """[1,2,"<ü>",false]""" },
        { new RequestCmpServiceStoreConsentToken("t"), """["t",null]""" },
        {
            new RequestVideoAdServiceTrack("f", new VideoAdErrorContextVO { adId = "a", errorId = "e" }),
            """["f",{"errorId":"e","adId":"a","__class__":"VideoAdErrorContextVO"}]"""
        },
    };

    [Theory]
    [MemberData(nameof(Parameters), DisableDiscoveryEnumeration = true)]
    public void Parameters_travel_by_position(ServerRequest request, string expected) => Assert.StartsWith(
        $$"""{"requestData":{{expected}},"requestClass":""", JsonSocketServerRequestConverter.ConvertServerRequest(request));

    [Fact]
    public void Body_is_the_signature_and_the_compact_batch()
    {
        var converter = new JsonServerRequestConverter("csrf", "0123456789abcdefgh");
        var request = new CustomServerRequest("OddService", "doIt", null);
        request.AddData(new Dictionary<string, int> { ["money"] = 5 });
        request.AddData(new Dictionary<int, double> { [-1] = 0.5 });

        Assert.Equal("ac3a0de12b[]", converter.ConvertServerRequest([]));
        Assert.Equal(
            """[{"requestData":[{"__class__":"Dictionary","money":5},{"-1":0.5}],"requestClass":"OddService","""
            + $$"""
              "requestMethod":"doIt","requestId":{{request.RequestId}},"__class__":"ServerRequestVO"}]
              """,
            converter.ConvertServerRequest([request])[10..]);
    }

    [Theory]
    [InlineData("ac3a0de12b[]", "csrf", true)]
    [InlineData("ac3a0de12b[ ]", "csrf", false)]
    [InlineData("ac3a0de12b[]", "csrg", false)]
    [InlineData("[]", "csrf", false)]
    public void Signature_covers_token_and_text(string body, string token, bool holds) =>
        Assert.Equal(holds, RequestSignature.TryVerify(Encoding.UTF8.GetBytes(body), token, "0123456789abcdefgh", out _));

    [Fact]
    public void Ids_rise_and_printing_a_request_gives_no_secret_away()
    {
        var first = new RequestMobileServiceConvertGuest("a@b.c", "hunter2");

        Assert.True(new RequestStartupServiceGetData().RequestId > first.RequestId);
        Assert.Equal($"MobileService.convertGuest #{first.RequestId}", first.ToString());
    }

    [Theory]
    [InlineData("moveBuilding", "[1,2]", "y is missing")]
    [InlineData("moveBuilding", "[1,2,3,4]", "only 3")]
    [InlineData("moveBuilding", "[1,null,3]", "x is no Int32")]
    [InlineData("moveBuilding", "[1,3000000000,3]", "x is no Int32")]
    [InlineData("moveBuilding", "{}", "no list")]
    [InlineData("replaceBuildings", "[[null]]", "buildData is no")]
    [InlineData("replaceBuildings", """[[{"__class__":"GuildVO"}]]""", "buildData is no")]
    [InlineData("MoveBuilding", "[1,2,3]", "no such method")]
    public void Server_refuses_what_does_not_fit_and_reads_on(string method, string data, string problem)
    {
        var received = ServerRequestReader.Read(Encoding.UTF8.GetBytes($$"""
            [{"requestData":{{data}},"requestClass":"CityMapService","requestMethod":"{{method}}","requestId":7},
             {"requestData":[4,null,null],"requestClass":"CityMapService","requestMethod":"cancelUpgrade","requestId":8}]
            """))!;

        Assert.Equal((7, null), (received[0].RequestId, received[0].Request));
        Assert.Contains(problem, received[0].Problem);
        Assert.True(received[1].Request is RequestCityMapServiceCancelUpgrade { buildingId: 4, x: null, RequestId: 8 });
    }

    [Theory]
    [InlineData("")]
    [InlineData("{}")]
    [InlineData("[1]")]
    [InlineData("""[{"requestClass":"CityMapService","requestMethod":"update","requestData":[]}]""")]
    public void Server_reads_nothing_of_a_malformed_batch(string json) =>
        Assert.Null(ServerRequestReader.Read(Encoding.UTF8.GetBytes(json)));
}
