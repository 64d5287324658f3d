namespace Tessary.World.Features;

internal static class SupportService
{
    public static string GetSupportUrlForClientData(Turn turn, RequestSupportServiceGetSupportUrlForClientData _) =>
        "https://support.tessary.example/";
}
