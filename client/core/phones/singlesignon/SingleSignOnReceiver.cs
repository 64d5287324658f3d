/*
 * Decodes sign-on messages and forwards them to the game. ProviderOf reads the number in a success
 * or sign-out message, FailureOf reads the JSON of a failure, and Callbacks supplies the target. A
 * message that arrives before SetGameCallbacks is logged as an error and dropped.
 */
using Tessary.Client.Core.Phones.Bridges;

namespace Tessary.Client.Core.Phones.SingleSignOn;

[LoggerTag]
public enum LoggerSSO
{
    SSO_Native,
    SSO_Engine,
    SSO_PostProcessBuild,
}

/// <summary>
/// Passes the messages of a native sign-on plug-in to the game's callbacks. A message is the number of a
/// <see cref="SingleSignOnProvider"/> or, after a failure, JSON.
/// </summary>
public sealed class SingleSignOnReceiver : Component
{
    private ISingleSignOnGameCallbacks? gameCallbacks;

    public void SetGameCallbacks(ISingleSignOnGameCallbacks? callbacks) => gameCallbacks = callbacks;

    /// <summary>
    /// Without callbacks, the ?. also skips ProviderOf, so the text is not even parsed.
    /// </summary>
    public void SSO_Engine_AuthenticationSuccess(string provider) => Callbacks()?.OnAuthenticationSuccess(ProviderOf(provider));

    public void SSO_Engine_SignatureSuccess(string provider) =>
        Callbacks("signature")?.OnVerificationSignatureSuccess(ProviderOf(provider));

    public void SSO_Engine_SignedOut(string provider) => Callbacks()?.OnSignedOut(ProviderOf(provider));

    public void SSO_Engine_AuthenticationFailed(string json)
    {
        var (provider, error) = FailureOf(json);
        Callbacks()?.OnAuthenticationFailed(provider, error);
    }

    public void SSO_Engine_SignatureFailed(string json)
    {
        var (provider, error) = FailureOf(json);
        Callbacks()?.OnVerificationSignatureFailed(provider, error);
    }

    /// <summary>
    /// Turns "3" into Google. Enum.Parse also accepts names and numbers without a member, but
    /// throws on an empty or otherwise unreadable text.
    /// </summary>
    private static SingleSignOnProvider ProviderOf(string number) => Enum.Parse<SingleSignOnProvider>(number);

    /// <summary>If the JSON cannot be read, returns an unknown error and no provider.</summary>
    private static (SingleSignOnProvider, SingleSignOnError) FailureOf(string json)
    {
        var failure = NativeJson.Read<SingleSignOnErrorNative>(json, LoggerSSO.SSO_Engine, "Cannot parse the sign-on failure: ");
        // Readable JSON without an Error keeps its provider and gets the Unknown error, with -1
        // and "Undefined" as its details.
        var error = failure?.Error ?? new SingleSignOnError(SingleSignOnErrorCode.Unknown);
        return (failure?.Provider ?? SingleSignOnProvider.None, error);
    }

    /// <summary>
    /// Logs the missing callbacks here, so callers need only the ?. operator; the parameter just
    /// words the log message.
    /// </summary>
    private ISingleSignOnGameCallbacks? Callbacks(string response = "authentication")
    {
        if (gameCallbacks is null)
            CoreLogger.Error(
                LoggerSSO.SSO_Engine, $"ISingleSignOnGameCallbacks is null! the {response} response won't be called!");
        return gameCallbacks;
    }
}
