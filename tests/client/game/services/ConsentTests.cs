using Tessary.Api;
using Tessary.Api.Services;
using Tessary.Client.Core.Communication;
using Tessary.Client.Core.Frame.Devices;
using Tessary.Client.Game.Research.Features;
using Tessary.Client.Game.Services.Consent;
using Tessary.Client.Game.Services.Privacy;
using Tessary.Client.Game.Shop.Videos;
using Tessary.Client.Tests.Core.Frame;

namespace Tessary.Client.Tests.Game;

public sealed class ConsentTests : IConsentService, IDisposable
{
    private readonly List<string> calls = [];
    private readonly TestClient client;
    private Action<bool> ready = null!;
    private Action<string> fail = null!, dismiss = null!;

    public ConsentTests() => client = TestClient.Idle(container =>
    {
        new PlayedPlatform(RuntimePlatform.Android).Bind(container);
        container.Bind<IConsentService>().ToInstance(this);
        Actor.Bind<IFeatureModelDataProvider>(container).Answer("IsFeatureFlagEnabled", true);
        Actor.Bind<IQuorMessenger>(container).Answer("SendBackendMessage", Send);
        container.BindCommand<VideoAdInitializeAdNetworkCommand>().To((Container _) => () => calls.Add("network"));
        container.BindCommand<VideoAdShowVideoAdCommand>().To((Container _) => (IVideoAdContext _) => calls.Add("ad"));
    });

    private IConsentManagementDataProvider Model => client.Get<IConsentManagementDataProvider>();

    private IEnumerable<string> Events => client.Tracker.Events.Where(each => each.Name == "ConsentManagementEvent")
        .Select(each => string.Join(':', each.Attributes.Values));

    public void Dispose() => client.Dispose();

    [Fact]
    public void An_ad_waits_for_the_answer_which_is_stored_first()
    {
        Initialize();
        fail("offline");
        Initialize();
        ready(true);
        Assert.False(Model.HasConsent());

        client.Get<OpenConsentManagementLayerBeforeVideoAdCommand>().Execute(Actor.Of<IVideoAdContext>().As<IVideoAdContext>());
        dismiss("record-7");

        Assert.Equal(["init", "init", "network", "CmpService.trackOpenConsentPopup", "layer", "store tcf record-7", "ad"], calls);
        Assert.Equal(["FirstInitAttempt", "InitFailure:offline", "InitRetry", "InitSuccess"], Events);
        Assert.Equal((true, null), (Model.HasConsent(), Model.GetPendingVideoAd()));
    }

    [Theory]
    [InlineData(true), InlineData(false)]
    public void An_answer_from_another_device_is_fetched_before_the_ad_network_starts(bool works)
    {
        client.Container.Create<PrivacyStartupParser>()
            .Parse(new() { privacyVO = new() { cmpData = new() { ["cmp_id"] = "record-7" } } });
        Initialize();
        ready(true);
        Assert.Equal(["init", "restore record-7"], calls);

        if (works)
            ready(false);
        else
            fail("unknown");

        Assert.Equal(("network", works), (calls[^1], Model.HasConsent()));
        Assert.DoesNotContain(client.Tracker.Breadcrumbs.Concat(client.Problems), line => line.Contains("record-7"));
    }

    [Fact]
    public void The_next_account_inherits_no_consent_not_even_from_a_late_answer()
    {
        Initialize();
        ready(true);
        client.Get<OpenConsentManagementLayerCommand>().Execute();
        calls.Clear();

        client.Get<LogoutSignal.Trigger>().Fire();
        dismiss("record-7");
        ready(false);
        client.Get<LogoutSignal.Trigger>().Fire();

        Assert.Equal(["reset"], calls);
    }

    void IConsentService.Initialize(ConsentServiceOptions options, Action<bool> onReady, Action<string> onError)
    {
        calls.Add("init");
        (ready, fail) = (onReady, onError);
    }

    void IConsentService.RestoreUserSession(string controllerId, Action<bool> onReady, Action<string> onError)
    {
        calls.Add($"restore {controllerId}");
        (ready, fail) = (onReady, onError);
    }

    void IConsentService.ShowFirstLayer(Action<string> onDismissed)
    {
        calls.Add("layer");
        dismiss = onDismissed;
    }

    void IConsentService.GetTcfData(Action<string> onData) => onData("tcf");

    void IConsentService.Reset() => calls.Add("reset");

    private void Initialize() => client.Get<InitializeConsentManagementCommand>().Execute();

    private object? Send(object?[] arguments)
    {
        var request = Assert.Single((ServerRequest[])arguments[^1]!);
        calls.Add(
            request is RequestCmpServiceStoreConsentToken(var tcf, var id) ? $"store {tcf} {id}" : $"{request.ServiceMethod}");
        return null;
    }
}
