/*
 * Answers a request for manifests with those of the realm's tables.
 */
using Tessary.World.Game;

namespace Tessary.World.Services;

internal static class ManifestService
{
    public static List<ManifestVO> GetManifests(Turn turn, RequestManifestServiceGetManifests _) => turn.Realm.Tables.Manifests();
}
