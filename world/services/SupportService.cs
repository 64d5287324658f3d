using Tessary.World.Game;

namespace Tessary.World.Services;

internal static class SupportService
{
    public static string GetSupportUrlForClientData(Turn turn, RequestSupportServiceGetSupportUrlForClientData _) =>
        "https://support.tessary.example/";
}
