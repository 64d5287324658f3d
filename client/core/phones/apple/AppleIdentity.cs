using Tessary.Client.Core.Phones.SingleSignOn;
using Tessary.Client.Core.Phones.Social;

namespace Tessary.Client.Core.Phones.Apple;

/// <summary>The Apple account that is signed in. Its values are secret and must never be logged.</summary>
public sealed class AppleIdentity(ISingleSignOnService service, ISingleSignOnDataProvider model)
{
    private const SingleSignOnProvider Apple = SingleSignOnProvider.Apple;

    /// <summary>
    /// Whether the player is still signed in with Apple, and so can log into the market without signing in again.
    /// </summary>
    public bool IsValid => model.GetLoggedInProvider() == Apple && service.IsAuthenticated(Apple) && service.IsTokenValid(Apple);

    public string? Token => service.GetVerificationSignature<SingleSignOnVerificationSignatureApple>(Apple)?.Token;

    public string? Email => service.GetPlayerEmail(Apple);

    public string? Subject => service.GetPlayerId(Apple);

    internal static void LogFailure(SingleSignOnError error) => ErrorTracking.Log(
        $"error - logging in with SSo errorcode: {error.ErrorCode}, native error code {error.NativeErrorCode}, "
        + $"message {error.Message}");
}
