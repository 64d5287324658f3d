using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Phones.Apple;
using Tessary.Client.Core.Phones.Facebook;
using Tessary.Client.Core.Phones.SingleSignOn;
using Tessary.Client.Core.Phones.Social;
using Tessary.Client.Core.Phones.Transparency;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Errors;

namespace Tessary.Client.Tests.Core.Accounts;

public sealed class OutsideIdentityTests
{
    [Theory]
    [InlineData("facebookLoginButton", "facebook")]
    [InlineData("appleButtonBig", "apple")]
    public void An_identity_without_an_account_registers_and_logs_in_by_itself_later(string button, string provider)
    {
        using var player = Player.New(rebind: BindProviders);
        player.Click("backButton");
        player.Click(button);
        player.Faults.DropReply($"/register-{provider}");
        player.Click("buttonSelectHumans");
        player.Reach(GameStateId.City);
        Assert.False(player.Account.IsGuest() || player.Account.CanChangeMail());

        player.Client.World.ExpireSessions(marketsToo: true);
        player.Client.Restart();
        player.Reach(GameStateId.City);
        Assert.Equal(2, player.Faults.Seen($"/login-{provider}"));
        Assert.DoesNotContain(
            player.Client.Tracker.Breadcrumbs, crumb => crumb.Contains("mock-player") || crumb.Contains("secret"));
    }

    [Fact]
    public void The_stand_in_for_a_sign_in_can_be_cancelled_and_knows_its_player_again()
    {
        using var player = Player.New(rebind: container => container.Bind<IFacebookService>().To<LocalSignInService>());
        player.Click("backButton");
        player.Click("facebookLoginButton");
        player.Click("cancel");
        Assert.Equal("", player.Client.Get<IFacebookModelDataProvider>().Token);

        player.Click("facebookLoginButton");
        player.Click("accept");
        player.Click("buttonSelectHumans");
        player.Reach(GameStateId.City);
        player.Client.Restart();
        player.Reach(GameStateId.City);
        Assert.False(player.Account.IsGuest());
    }

    [Fact]
    public void A_converted_guest_whose_login_finds_no_answer_ends_on_the_login_screen()
    {
        using var player = Player.Guest(BindProviders);
        player.Client.Get<GuestStartFBRegistrationCommand>().Execute(false);
        player.See(DialogConstants.Mentor);
        Assert.False(player.Account.IsGuest());

        player.Client.World.ExpireSessions(marketsToo: true);
        player.Faults.DropRequest("/login-facebook", times: 3);
        player.Client.Restart();
        player.Reach(GameStateId.Login);
        player.Until(() => player.Reads("The request timed out"));
        Assert.False(player.Account.IsAuthenticatedWithFacebook());
    }

    [Fact]
    public void Each_outcome_of_a_facebook_sign_in_has_its_own_end()
    {
        var service = new ScriptedFacebook();
        using var client = TestClient.Idle(container => container.Bind<IFacebookService>().ToInstance(service));
        (FacebookLoginResult Result, string Heard, string Token)[] cases =
        [
            (new() { AccessToken = ("kept", DateTime.MaxValue) }, "success", "kept"),
            (new() { Cancelled = true }, "", "kept"),
            (new(), "Facebook - no token provided", "kept"),
            (new() { AuthenticationToken = ("played back", "old nonce") }, "Facebook - no access token", "kept"),
            (new() { Error = "Broken", Cancelled = true }, "Broken", ""),
        ];
        foreach (var (result, expected, token) in cases)
        {
            var heard = "";
            service.Result = result;
            client.Get<LoginToFacebookCommand>().Execute(() => heard = "success", error => heard = error);
            Assert.Equal((expected, token), (heard, client.Get<IFacebookModelDataProvider>().Token));
        }
    }

    [Fact]
    public void A_limited_facebook_login_lasts_an_hour()
    {
        using var client = TestClient.Idle(container =>
        {
            container.Bind<IFacebookService>().ToInstance(new ScriptedFacebook());
            container.Bind<IFacebookLogin>().To<LimitedIosTrackingFacebookLogin>();
            Actor.Bind<IAppTrackingTransparencyDataProvider>(container)
                .Answer("GetTrackingAuthorizationStatus", AppTrackingTransparencyStatus.Denied);
        });
        var model = client.Get<IFacebookModelDataProvider>();
        client.Get<LoginToFacebookCommand>().Execute(null, Assert.Fail);
        client.Host.Skip(TimeSpan.FromMinutes(59));
        Assert.Equal((true, false), (model.IsLimitedLogin, model.IsTokenExpired));
        client.Host.Skip(TimeSpan.FromMinutes(1));
        Assert.True(model.IsTokenExpired);
    }

    [Fact]
    public void A_silent_sign_in_that_fails_is_forced_only_once()
    {
        using var client = TestClient.Idle();
        var controller = client.Get<SingleSignOnController>();
        var error = new SingleSignOnError(SingleSignOnErrorCode.SilentSignInNotPossible, 7, "Nobody home");
        client.Get<PlayWithAppleCommand>().Execute(false);
        controller.OnAuthenticationFailed(SingleSignOnProvider.Apple, error);
        Assert.False(client.Get<IDialogModelDataProvider>().HasOpenDialogs);

        controller.OnAuthenticationFailed(SingleSignOnProvider.Apple, error);
        var popup = (ErrorPopupConfiguration)client.Get<IDialogModelDataProvider>().CurrentOpenedDialog!.DialogParams!;
        Assert.Equal("Sign in with Apple failed:\nCode: 15-7\nNobody home", popup.Content);
    }

    private static void BindProviders(Container container)
    {
        container.Bind<IFacebookService>().ToInstance(new ScriptedFacebook());
        container.Bind<ISingleSignOnService>().ToInstance(new SingleSignOnService(new NativeWrapperMock()));
    }

    private sealed class ScriptedFacebook : IFacebookService
    {
        public FacebookLoginResult Result { get; set; } = new() { AccessToken = ("secret", DateTime.MaxValue) };

        public bool IsAvailable => true;

        public bool IsInitialized { get; private set; }

        public bool IsLoggedIn { get; private set; }

        public void Init(Action onComplete)
        {
            IsInitialized = true;
            onComplete();
        }

        public void ActivateApp()
        {
        }

        public void LogOut() => IsLoggedIn = false;

        public void LogInWithReadPermissions(IReadOnlyList<string> permissions, Action<FacebookLoginResult> callback)
        {
            IsLoggedIn = true;
            callback(Result);
        }

        public void LoginWithTrackingPreference(
            bool isLimited, IReadOnlyList<string> permissions, string nonce, Action<FacebookLoginResult> callback)
        {
            IsLoggedIn = true;
            callback(new() { AuthenticationToken = ("secret", nonce) });
        }
    }
}
