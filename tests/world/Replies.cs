/*
 * Extension methods that pick one typed answer out of a decoded reply, or read the start-up
 * record, so that tests can assert on it directly. Stock and Entity go through One, which fails
 * the test unless the reply holds exactly one response of that type.
 */
namespace Tessary.World.Tests;

internal static class Replies
{
    public static T One<T>(this List<ServerResponse> reply) where T : ServerResponse => Assert.Single(reply.OfType<T>());

    public static Dictionary<string, int> Stock(this List<ServerResponse> reply) =>
        reply.One<ResponseCityResourcesServiceGetResources>().ResponseData.resources;

    public static CityMapEntityVO Entity(this List<ServerResponse> reply, int id) =>
        reply.One<ResponseCityMapServiceReset>().ResponseData.Single(entity => entity.id == id);

    /// <summary>
    /// Takes the first entity of the type in the order of the record, and throws if there is none.
    /// </summary>
    public static async Task<CityMapEntityVO> FindAsync(this WireClient client, string type) =>
        (await client.StartupAsync()).city_map.entities.First(entity => entity.type == type);

    /// <summary>The whole start-up record as text, to show that nothing at all has changed.</summary>
    public static async Task<string> SnapshotAsync(this WireClient client) =>
        WireJson.SerializeToString(await client.StartupAsync());
}
