using Tessary.World.Content;

namespace Tessary.World.Features;

internal static class ManifestService
{
    public static List<ManifestVO> GetManifests(Turn turn, RequestManifestServiceGetManifests _) =>
        turn.Realm.Tables.Manifests(German.IsSpokenIn(turn.Account.Market));
}
