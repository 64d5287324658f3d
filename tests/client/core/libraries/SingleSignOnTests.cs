/*
 * Checks that the sign-on service admits one provider at a time and delivers what the
 * configuration asked for. The test class receives the game callbacks and writes them to heard,
 * and the mock wrapper answers without any frames being run, so one list shows the whole sequence.
 * Init must come first, since it hands over the callbacks.
 */
using Tessary.Client.Core.Phones.SingleSignOn;

namespace Tessary.Client.Tests.Core.Libraries;

public sealed class SingleSignOnTests : StageTest, ISingleSignOnGameCallbacks
{
    private readonly List<string> heard = [];

    [Fact]
    public void Only_one_provider_is_signed_in_at_a_time()
    {
        var service = new SingleSignOnService(new NativeWrapperMock());
        service.Init(this);
        var google =
            new SingleSignOnConfig(SingleSignOnProvider.Google, Force: false, RequestSignature: true, RequestEmail: false);

        service.Authenticate(google with { Provider = SingleSignOnProvider.Apple, RequestSignature = false });
        // Apple is still signed in, so Google is refused with SignOutNeeded. Signing Google out
        // next is not reported, because it was never in. Only after Apple is out does the same
        // request succeed.
        service.Authenticate(google);
        service.SignOut(SingleSignOnProvider.Google);
        service.SignOut(SingleSignOnProvider.Apple);
        service.Authenticate(google);

        // Apple asked for no signature and gets no "signed" line, whereas Google gets one after
        // its "in".
        Assert.Equal(["in Apple", "failed Google SignOutNeeded -1", "out Apple", "in Google", "signed Google"], heard);
        // The email is empty because the configuration did not request it.
        Assert.Equal(
            ("mock-player-social-id", ""), (service.GetPlayerId(google.Provider), service.GetPlayerEmail(google.Provider)));
        Assert.StartsWith(
            "mock-", service.GetVerificationSignature<SingleSignOnVerificationSignatureGoogle>(google.Provider)?.Token);
    }

    void ISingleSignOnGameCallbacks.OnAuthenticationSuccess(SingleSignOnProvider provider) => heard.Add($"in {provider}");

    void ISingleSignOnGameCallbacks.OnAuthenticationFailed(SingleSignOnProvider provider, SingleSignOnError error) =>
        heard.Add($"failed {provider} {error.ErrorCode} {error.NativeErrorCode}");

    void ISingleSignOnGameCallbacks.OnVerificationSignatureSuccess(SingleSignOnProvider provider) =>
        heard.Add($"signed {provider}");

    void ISingleSignOnGameCallbacks.OnVerificationSignatureFailed(SingleSignOnProvider provider, SingleSignOnError error) =>
        heard.Add("unsigned");

    void ISingleSignOnGameCallbacks.OnSignedOut(SingleSignOnProvider provider) => heard.Add($"out {provider}");
}
