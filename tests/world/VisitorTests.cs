using System.Net;

namespace Tessary.World.Tests;

/// <summary>Pages in the player's browser reach this machine's ports too.</summary>
public sealed class VisitorTests() : WorldTest(StartingWorld.Fresh)
{
    [Theory]
    [InlineData("Origin", "https://page.example", HttpStatusCode.Forbidden)]
    [InlineData("Origin", "null", HttpStatusCode.Forbidden)]
    [InlineData("Host", "page.example", HttpStatusCode.Forbidden)]
    [InlineData("Host", "127.0.0.1.page.example:7420", HttpStatusCode.Forbidden)]
    [InlineData("Host", "localhost:7420", HttpStatusCode.OK)]
    public async Task No_web_page_may_speak_to_the_world(string header, string value, HttpStatusCode expected)
    {
        using var request = new HttpRequestMessage(HttpMethod.Get, World.MarketAddress("en"));
        request.Headers.TryAddWithoutValidation(header, value);

        using var response = await NewClient().Http.SendAsync(request);

        Assert.Equal(expected, response.StatusCode);
    }
}
