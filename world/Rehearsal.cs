using System.Text;
using Tessary.World.Accounts;
using Tessary.World.Hosting;

namespace Tessary.World;

/// <summary>
/// Most of the time that a world needs for its first answers goes into compiling them. It therefore plays a client's start for
/// itself, in a world that nobody sees, while the real client is still busy starting.
/// </summary>
internal static class Rehearsal
{
    private const string Market = Markets.Development, World = Market + "1";

    /// <returns>The answers of the game server.</returns>
    public static Reply[] Play(MarketServer market, GameServer game)
    {
        var guest = new AppleRegistrationRequestVO { subId = nameof(Rehearsal), token = nameof(Rehearsal), race = People.Humans.Id };
        var account = Read<MobileRegistrationResponseVO>(market.AnswerMaster(Market, "register-apple", WireJson.Serialize(guest)));
        market.AnswerMaster(Market, "version", []);
        market.AnswerMaster(Market, "re-login", WireJson.Serialize(new MobileMasterReLoginRequestVO { mid = account.mid }));
        var entry = new MobileGameLoginRequestVO { mid = account.mid, worldId = World };
        var session = Read<MobileGameLoginResponseVO>(market.AnswerGate(World, "login", WireJson.Serialize(entry)));
        ServerRequest[] requests =
        [
            new RequestManifestServiceGetManifests(), new RequestStartupServiceGetData(),
            new RequestWorldMapServiceFetchInitialWorldMapData(),
        ];
        return Array.ConvertAll(requests, request =>
        {
            var batch = new JsonServerRequestConverter(session.csrfToken).ConvertServerRequest([request]);
            return game.Receive(World, session.sid, session.csrfToken, Encoding.UTF8.GetBytes(batch)).Answer();
        });
    }

    private static T Read<T>(Reply reply) where T : AbstractVO => WireJson.Deserialize<T>(reply.Body.Span)!;
}
