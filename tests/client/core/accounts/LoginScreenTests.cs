using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Accounts.Email;
using Tessary.Client.Core.Accounts.Screen;
using Tessary.Client.Core.Accounts.Versions;
using Tessary.Client.Core.Frame.Web;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Tests.Core.Accounts;

public sealed class LoginScreenTests
{
    [Fact]
    public void A_wrong_password_is_explained_and_the_right_one_leads_through_the_worlds_to_the_city()
    {
        using var player = Player.AtLoginForm();
        player.Photograph("login-form");
        player.Until(() => player.Reachable("textLoginUserName").IsSelected);
        player.Client.Host.Type($" {Player.Name} ");
        player.Press(Key.Tab);
        player.Client.Host.Type(Player.Password.Trim());
        player.Press(Key.Enter);
        player.See(DialogConstants.GenericErrorPopup);
        player.Photograph("login-refused");
        Assert.True(player.Reads("do not belong together"));
        Assert.False(player.Account.HasAuthenticationData());

        player.Press(Key.Enter);
        player.Until(() => player.CanUse("buttonLogin"));
        player.Client.Host.Type(Player.Password);
        player.Press(Key.Enter);
        player.Until(() => player.Screen == LoginState.WORLD_SELECTION);
        player.Photograph("login-worlds");
        player.Click("selectWorldButton");
        player.Reach(GameStateId.City);
        Assert.Equal(Player.Name, player.Client.Get<IOwnPlayerModelDataProvider>().Username);
    }

    [Fact]
    public void After_a_logout_another_world_can_be_chosen_and_asks_for_a_people()
    {
        using var player = Player.Registered();
        var second = player.Markets.GetCurrentWorld()!.World.Id.Replace('1', '2');
        player.Client.Get<ManualLogoutCommand>().Execute();
        player.Click(second);
        Assert.True(player.Reads("Logout"));
        player.Click("selectWorldButton");
        player.Click("leftButton");
        player.Click("buttonSelectElves");
        player.Reach(GameStateId.City);

        Assert.Equal(second, player.Account.GetLastSelectedWorld());
        Assert.Equal(Race.Elves, player.Client.Get<IOwnPlayerModelDataProvider>().Race);
        Assert.Equal(2, player.Markets.GetCurrentMarket()!.RegisteredWorlds.Count);
    }

    [Fact]
    public void The_way_back_logs_out_of_the_market_and_ends_at_the_question_whether_to_leave()
    {
        using var player = Player.Registered();
        player.Client.Get<ManualLogoutCommand>().Execute();
        player.Click("buttonBack");
        Assert.Equal((LoginState.LOGIN, false), (player.Screen, player.Markets.IsLoggedIntoMarket()));
        player.Until(() => player.Faults.Seen("mobilemaster/logout") == 1);

        player.Press(Key.Escape);
        Assert.Equal(LoginState.START, player.Screen);
        player.Photograph("login-start");
        Assert.DoesNotContain(["facebookLoginButton", "appleButtonBig"], player.Shows);
        player.Press(Key.Escape);
        player.See(DialogConstants.ConfirmationPopupWithHardwareBackButton);
    }

    [Fact]
    public void A_new_player_can_choose_the_market_and_with_it_the_language()
    {
        using var player = Player.New();
        player.Click("backButton");
        player.Click("buttonChoseAccount");
        player.Click("buttonGotoRegister");
        player.Photograph("login-register");
        player.Click("openMarketSelectionButton");
        player.Click("DE");
        player.Until(() => player.Reads("Wähle dein Land") && player.Reads("Zurück"));
        Assert.False(player.Reads("Zuletzt hast du hier gespielt"));
        player.Photograph("login-markets");
        player.Click("selectMarketButton");
        player.Click("buttonRegister");
        player.Reachable("buttonSelectHumans");
        player.Photograph("race-German");
        player.Click("buttonSelectHumans");
        player.Reach(GameStateId.City);
        Assert.StartsWith("de", player.Markets.GetCurrentWorld()!.World.Id);
    }

    [Fact]
    public void The_first_screen_speaks_the_language_of_the_country_chosen_there()
    {
        using var player = Player.New();
        player.Click("openMarketSelectionButton");
        player.Click("DE");
        player.Until(() => player.Reads("Wähle dein Land"));
        player.Press(Key.Escape);
        Assert.False(player.Shows("selectMarketButton"));
        player.Reachable("buttonSelectHumans");
        Assert.True(player.Reads("Als Menschen spielen"));
    }

    [Fact]
    public void A_login_that_waits_for_the_version_check_is_not_sent_to_the_next_market()
    {
        using var player = Player.AtLoginForm();
        var home = player.Markets.GetSelectedMarket();
        var select = player.Client.Get<SelectedMarketCommand>();
        select.Execute(Market.FR_MARKET);
        var slow = player.Faults.Hold("/fr/mobile/mobilemaster/version");
        player.LogIn();
        player.Until(() => slow.Reached.IsCompleted);
        select.Execute(home);
        player.Client.Get<CheckVersionCommand>().Execute(home);
        slow.Release();
        player.Until(() => player.Markets.HasMarketConnectionInfo() && player.CanUse("buttonLogin"));
        Assert.Equal(0, player.Faults.Seen("mobilemaster/login"));

        player.LogIn();
        player.Click("selectWorldButton");
        player.Reach(GameStateId.City);
    }

    [Fact]
    public void A_refused_login_on_another_market_leaves_the_saved_password_and_the_way_home_alone()
    {
        using var player = Player.Registered();
        var home = player.Markets.GetSelectedMarket();
        player.Client.Get<ManualLogoutCommand>().Execute();
        player.Click("buttonBack");
        player.Client.Get<SelectedMarketCommand>().Execute(Market.DE_MARKET);
        player.Click("buttonLogin");
        player.Click("buttonComponent");
        Assert.True(player.Reads($"Zuletzt hast du hier gespielt: {home.Name}"));
        Assert.Equal(Player.Password, player.Account.GetPassword());

        player.Client.Get<SelectedMarketCommand>().Execute(home);
        player.Click("buttonLogin");
        player.Click("selectWorldButton");
        player.Reach(GameStateId.City);
    }

    [Fact]
    public void Neither_a_slip_nor_a_look_into_another_world_parts_a_player_from_the_city()
    {
        const string Name = "Özgür";
        using var player = Player.Guest();
        var home = player.Markets.GetCurrentWorld()!.World.Id;
        player.Client.Get<UpdatePlayerNameCommand>().Execute(Name);
        player.Until(() => player.Account.GetAccountName() == Name);
        player.Client.Get<RegisterDirectPlayAccountCommand>().Execute(Player.Email, Player.Password, false);
        player.Click("MentorWithBubble_content");
        player.Client.Get<ManualLogoutCommand>().Execute();
        player.Click("buttonBack");
        player.LogIn(Name, "mistyped");
        player.See(DialogConstants.GenericErrorPopup);

        player.Client.Restart();
        player.Click("buttonLogin");
        player.Click("buttonBack");
        player.LogIn(Name.ToLowerInvariant());
        player.Click(home.Replace('1', '2'));
        player.Click("selectWorldButton");
        player.Reach(GameStateId.RaceSelection);

        player.Client.Restart();
        player.Reach(GameStateId.City);
        Assert.Equal(home, player.Markets.GetCurrentWorld()!.World.Id);

        player.Client.Get<ManualLogoutCommand>().Execute();
        player.Client.Restart();
        player.Click("buttonLogin");
        player.Click("selectWorldButton");
        player.Reach(GameStateId.City);
    }

    [Fact]
    public void The_link_for_a_forgotten_password_leads_to_a_page_of_the_market()
    {
        using var player = Player.New();
        player.Click("backButton");
        player.Click("buttonChoseAccount");
        player.Click("forgotPassword");
        var address = Assert.Single(player.Client.Host.Desktop.OpenedAddresses);
        var page = new HttpRequestMessage(HttpMethod.Get, address).SendWithTimeout(10);
        player.Until(() => page.IsDone);
        Assert.Equal(200, page.StatusCode);
    }

    [Fact]
    public void A_guest_is_warned_before_the_account_is_given_up()
    {
        using var player = Player.Guest();
        player.Client.Get<IAccountController>().WorldLogout(switchToLoginScreen: true);
        player.Click("buttonChoseAccount");
        player.Click("cancel");
        Assert.True(player.Account.IsAllLoginDataSaved());

        player.Click("buttonChoseAccount");
        player.Click("accept");
        Assert.Equal((LoginState.LOGIN, false), (player.Screen, player.Account.HasAuthenticationData()));
    }

    [Fact]
    public void A_forced_update_blocks_the_screen_with_a_popup_that_stays()
    {
        using var player = Player.New(client => client.World.Faults.ForceUpdate = true);
        player.Click("backButton");
        player.Click("buttonComponent");
        player.Photograph("login-outdated");
        player.Press(Key.Escape);
        Assert.IsType<OutdatedPopupConfiguration>(
            Assert.Single(player.Client.Get<IDialogModelDataProvider>().GetOpenDialogs()).DialogParams);
    }
}
