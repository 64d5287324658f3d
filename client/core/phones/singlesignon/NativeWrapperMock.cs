/*
 * Defines the contract of a sign-on wrapper, two token signatures and a mock that contacts no
 * provider. The mock remembers the signed-in provider and the latest configuration, and answers
 * through the receiver with text messages: a provider's number after a success, JSON after a
 * failure. SetListener must come before Authenticate and SignOut, or their results reach nobody.
 * The callbacks run inside these calls, before they return.
 */
using System.Text.Json;

namespace Tessary.Client.Core.Phones.SingleSignOn;

/// <summary>
/// Wraps the text unchanged, without checking it; a null text gives a null Token.
/// </summary>
public sealed class SingleSignOnVerificationSignatureGoogle : ISingleSignOnSignature
{
    public string? Token { get; init; }

    public static SingleSignOnVerificationSignatureGoogle ParseSignature(string? text) => new() { Token = text };
}

public sealed class SingleSignOnVerificationSignaturePlayGames : ISingleSignOnSignature
{
    public string? Token { get; init; }

    public static SingleSignOnVerificationSignaturePlayGames ParseSignature(string? text) => new() { Token = text };
}

/// <summary>The operating system's sign-in. It reports results to the <see cref="SingleSignOnReceiver"/>.</summary>
public interface INativeWrapper : ISingleSignOnOperations
{
    void SetListener(SingleSignOnReceiver receiver);
}

/// <summary>Signs in an invented player, without a delay. Only one provider can be signed in at a time.</summary>
public sealed class NativeWrapperMock : INativeWrapper
{
    /// <summary>
    /// Read once, so all Game Center signatures from one instance carry the same time, in ticks of
    /// local time.
    /// </summary>
    private readonly ulong timestamp = (ulong)Stage.Current.Time.Clock.GetLocalNow().Ticks;
    private SingleSignOnReceiver? listener;
    private SingleSignOnConfig config;
    private SingleSignOnProvider? signedIn;

    public void SetListener(SingleSignOnReceiver receiver) => listener = receiver;

    public void Authenticate(SingleSignOnConfig config)
    {
        this.config = config;
        // While Google is signed in, a request for Apple is refused and Google stays signed in,
        // but a second request for Google succeeds again.
        if (signedIn is { } other && other != config.Provider)
        {
            var error = new SingleSignOnError(
                SingleSignOnErrorCode.SignOutNeeded,
                Message: $"Trying to SignIn with {config.Provider} without signing out the current service: {other}");
            // The receiver reads this JSON back as a SingleSignOnErrorNative, so both sides must
            // use the same type.
            listener?.SSO_Engine_AuthenticationFailed(
                JsonSerializer.Serialize(new SingleSignOnErrorNative(config.Provider, error)));
            return;
        }

        // Set before the message is sent, so a callback that asks for the player's id or name
        // already gets the new player's.
        signedIn = config.Provider;
        // The D format writes the provider's number, such as "3" for Google, which the receiver
        // parses.
        listener?.SSO_Engine_AuthenticationSuccess($"{config.Provider:D}");
        if (config.RequestSignature)
            listener?.SSO_Engine_SignatureSuccess($"{config.Provider:D}");
    }

    public void SignOut(SingleSignOnProvider provider)
    {
        // Signing out a provider that is not signed in changes nothing and sends no message.
        if (!IsAuthenticated(provider))
            return;
        signedIn = null;
        listener?.SSO_Engine_SignedOut($"{provider:D}");
    }

    /// <summary>
    /// While nobody is signed in, signedIn is null and equals no provider, not even None.
    /// </summary>
    public bool IsAuthenticated(SingleSignOnProvider provider) => signedIn == provider;

    public string GetPlayerId(SingleSignOnProvider provider) => IsAuthenticated(provider) ? "mock-player-social-id" : "";

    public string GetPlayerDisplayName(SingleSignOnProvider provider) => IsAuthenticated(provider) ? "mock-player-name" : "";

    /// <summary>
    /// Depends on RequestEmail in the configuration last passed to Authenticate, besides the
    /// sign-in itself.
    /// </summary>
    public string GetPlayerEmail(SingleSignOnProvider provider) =>
        IsAuthenticated(provider) && config.RequestEmail ? "mock-player-email" : "";

    /// <summary>
    /// T must be the provider's own signature class, such as SingleSignOnVerificationSignatureApple
    /// for Apple; with another class the cast throws an InvalidCastException. No sign-in is needed.
    /// </summary>
    public T? GetVerificationSignature<T>(SingleSignOnProvider provider) where T : class, ISingleSignOnSignature =>
        (T)SignatureOf(provider);

    public bool IsProviderAvailable(SingleSignOnProvider provider) => true;

    public bool IsTokenValid(SingleSignOnProvider provider) => true;

    /// <summary>
    /// None has no signature, so it ends in the exception, as would a new provider without a case
    /// here.
    /// </summary>
    private ISingleSignOnSignature SignatureOf(SingleSignOnProvider provider) => provider switch
    {
        SingleSignOnProvider.GameCenter => new SingleSignOnVerificationSignatureGameCenter
        {
            PublicKeyUrl = "mock-public-key-url",
            Signature = "mock-signature",
            Salt = "mock-salt",
            Timestamp = timestamp,
        },
        SingleSignOnProvider.GooglePlayGames => SingleSignOnVerificationSignaturePlayGames.ParseSignature("mock-token"),
        SingleSignOnProvider.Google => SingleSignOnVerificationSignatureGoogle.ParseSignature("mock-token"),
        SingleSignOnProvider.Apple => SingleSignOnVerificationSignatureApple.ParseSignature("mock-token"),
        _ => throw new NotSupportedException($"Mock signature for {provider} is not implemented"),
    };
}
