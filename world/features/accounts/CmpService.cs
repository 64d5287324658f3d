namespace Tessary.World.Features;

internal static class CmpService
{
    public static void StoreConsentToken(Turn turn, RequestCmpServiceStoreConsentToken request)
    {
        turn.City.ConsentToken = request.consentToken;
        turn.City.ConsentUser = request.consentUserId;
    }
}
