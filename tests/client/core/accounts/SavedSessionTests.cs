using System.Diagnostics;
using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Accounts.Credentials;
using Tessary.Client.Core.Accounts.Email;
using Tessary.Client.Core.Accounts.Model;
using Tessary.Client.Core.Accounts.Versions;
using Tessary.Client.Core.Communication;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Social.Players;
using Tessary.Client.Tests.Game;
using Tessary.World.Faults;

namespace Tessary.Client.Tests.Core.Accounts;

/// <summary>Whatever the servers answer, refuse, delay or forget at a second start, there is a way on.</summary>
public sealed class SavedSessionTests
{
    private static readonly ClientExceptionVO Refusal = new() { title = "No", message = "Not today." };

    [Fact]
    public void An_expired_session_falls_back_on_the_password_even_after_the_world_has_restarted()
    {
        using var player = Player.Guest();
        var token = player.Account.GetMasterSessionToken();
        player.Client.World.ExpireSessions(marketsToo: true);
        player.RestartWorld();
        player.Client.Restart();
        player.Reach(GameStateId.City);

        Assert.NotEqual(token, player.Account.GetMasterSessionToken());
        Assert.True(player.Account.IsGuest());
        Assert.Null(player.Window);
    }

    [Fact]
    public void A_password_that_was_typed_once_is_not_asked_for_again_when_the_session_expires()
    {
        using var player = Player.AtLoginForm();
        player.LogIn();
        player.Click("selectWorldButton");
        player.Reach(GameStateId.City);
        player.Client.World.ExpireSessions(marketsToo: true);

        player.Client.Restart();

        player.Reach(GameStateId.City);
    }

    [Fact]
    public void No_damaged_file_costs_a_guest_the_city()
    {
        using var player = Player.Guest();
        foreach (var name in new[] { "preferences.json", "credentials.bin", "credentials.key" })
        {
            foreach (var spoil in new Func<byte[], byte[]?>[]
                { _ => [], bytes => bytes[..(bytes.Length / 2)], bytes => [(byte)(bytes[0] ^ 1), .. bytes[1..]], _ => null })
            {
                player.Client.Restart(client =>
                {
                    var file = Path.Combine(client.Stage.DataFolder, name);
                    if (spoil(File.ReadAllBytes(file)) is { } left)
                        File.WriteAllBytes(file, left);
                    else
                        File.Delete(file);
                });
                player.Reach(GameStateId.City);
                Assert.True(player.Account.IsGuest());
            }
        }
    }

    [Fact]
    public void A_locked_keyring_costs_a_registered_player_no_more_than_typing_the_password_once_the_session_has_ended()
    {
        var keyring = new Keyring();
        using var player = Player.Registered(keyring);
        Assert.True(keyring.IsInUse);
        keyring.IsLocked = true;
        var reads = keyring.ReadCount;
        player.Client.Restart(_ => CredentialStore.Current.SystemVault = keyring);
        player.Reach(GameStateId.City);
        Assert.Null(player.Window);
        Assert.Equal(reads, keyring.ReadCount);

        player.Client.World.ExpireSessions(marketsToo: true);
        player.Client.Restart(_ => CredentialStore.Current.SystemVault = keyring);
        player.Reach(GameStateId.Login);
        Assert.Equal(Player.Name, player.Account.GetAccountName());
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_player_who_has_logged_out_sees_the_login_screen_once_the_keyring_was_asked(bool isUnlocked)
    {
        var keyring = new Keyring();
        using var player = Player.Registered(keyring);
        player.Client.Get<ManualLogoutCommand>().Execute();
        player.Reach(GameStateId.Login);

        using var answered = new ManualResetEventSlim();
        keyring.Answered = answered;
        keyring.IsLocked = !isUnlocked;

        // The ending game may still be moving the password into the keyring.
        var earlier = CredentialStore.Current;
        player.Client.Restart(_ =>
        {
            earlier.Moving.Wait();
            CredentialStore.Current.SystemVault = keyring;
        });
        player.Client.Host.RunFrames(10);
        Assert.Equal(GameStateId.Unknown, player.Client.State);

        answered.Set();
        player.Reach(GameStateId.Login);
        Assert.Equal((Player.Name, isUnlocked), (player.Account.GetAccountName(), player.Account.IsAllLoginDataSaved()));
    }

    [Fact]
    public void A_new_start_that_is_refused_leaves_the_saved_login_alone()
    {
        using var player = Player.Registered();
        player.Client.Get<ManualLogoutCommand>().Execute();
        player.Reach(GameStateId.Login);
        player.Faults.Refuse("/register-guest", Refusal);
        player.Click("buttonBack");
        player.Click("buttonGotoRegister");
        player.Click("buttonRegister");
        player.Click("buttonSelectHumans");
        player.See(DialogConstants.RetryErrorPopup);
        Assert.Equal((Player.Name, Player.Password), (player.Account.GetAccountName(), player.Account.GetPassword()));
    }

    [Fact]
    public void A_guest_whose_first_session_left_nothing_but_its_key_comes_home()
    {
        using var player = Player.Guest();
        player.Client.Restart(client =>
        {
            File.Delete(Path.Combine(client.Stage.DataFolder, "preferences.json.copy"));
            CutOff(client, "preferences.json");
        });
        player.Reach(GameStateId.City);
        Assert.True(player.Account.IsGuest());

        player.Client.Restart();
        player.Reach(GameStateId.City);
    }

    [Theory]
    [InlineData("preferences.json*")]
    [InlineData("*")]
    public void A_guest_comes_home_whatever_files_were_deleted(params string[] files)
    {
        using var player = Player.Guest();
        var id = player.Client.Get<IOwnPlayerModelDataProvider>().Id;
        int? owner = null;
        player.Client.Restart(client =>
        {
            Lose(client, files);
            client.Stage.Get<SavedLogins>().MarkAsOwner = account => owner = account;
        });
        player.Reach(GameStateId.City);
        Assert.Equal((id, id), (player.Client.Get<IOwnPlayerModelDataProvider>().Id, owner));
    }

    [Fact]
    public void A_registered_player_whose_files_were_deleted_is_asked_for_the_password()
    {
        using var player = Player.Registered();
        player.Client.Restart(client => Lose(client, "*"));
        player.See(DialogConstants.GenericErrorPopup);

        Assert.Equal(GameStateId.Login, player.Client.State);
        Assert.True(player.Reads("If you have registered, log in with your name and password."));
        Assert.False(player.Reads("damaged"));
    }

    [Fact]
    public void A_guest_who_plays_in_another_country_comes_home_without_any_preferences()
    {
        using var mayor = new Mayor(market: Market.GetMarketOrFallback("de"));
        mayor.Client.Restart(client =>
        {
            File.Delete(Path.Combine(client.Stage.DataFolder, "preferences.json.copy"));
            CutOff(client, "preferences.json");
        });
        mayor.Player.Reach(GameStateId.City);

        Assert.Equal("de", mayor.Get<IMarketModelDataProvider>().GetSelectedMarket().Id);
    }

    [Fact]
    public void A_guest_who_never_heard_of_the_registration_is_not_asked_to_register_again()
    {
        using var player = Player.Guest();
        player.Faults.DropReply("MobileService.convertGuest", FaultSwitches.Always);
        player.Client.Get<RegisterDirectPlayAccountCommand>().Execute(Player.Email, Player.Password, false);
        player.Until(() => player.Faults.Seen("MobileService.convertGuest") > 0);
        player.Client.Restart();
        player.Reach(GameStateId.City);

        Assert.False(player.Account.CanRegister());
    }

    [Fact]
    public void A_login_is_never_shown_to_another_server_and_waits_for_the_next_start_at_home()
    {
        using var player = Player.Guest();
        player.Client.Restart(client => client.Stage.Get<SavedLogins>().Use("elsewhere:7420", hasOwnWorld: true));
        player.Reach(GameStateId.RaceSelection);
        Assert.Equal(
            ("", "", ""), (
                player.Account.GetMasterSessionToken(), player.Account.GetAccountName(), player.Account.GetLastMarket()));

        player.Client.Restart();
        player.Reach(GameStateId.City);
    }

    [Fact]
    public void A_saved_login_that_cannot_be_read_is_not_passed_over_in_silence()
    {
        using var player = Player.Guest();
        player.Client.Restart(client =>
        {
            CutOff(client, "credentials.key");
            CutOff(client, "copy/credentials.key");
        });
        player.See(DialogConstants.GenericErrorPopup);
        Assert.True(player.Reads("The game could not log you in by itself."));

        player.Press(Key.Escape);
        player.Until(() => player.Window is null);
        Assert.Equal(GameStateId.Login, player.Client.State);
    }

    [Fact]
    public void A_lost_validation_is_repeated_without_a_second_login_beside_it()
    {
        using var player = Player.Guest();
        player.Faults.DropReply("/re-login", times: 3);
        player.Client.Restart();
        player.Click("buttonComponent");
        player.Reach(GameStateId.City);

        Assert.Equal(4, player.Faults.Seen("/re-login"));
        Assert.Equal(0, player.Faults.Seen("mobilemaster/login"));
        Assert.Equal(2, player.Faults.Seen("mobilegame/login"));
    }

    [Fact]
    public void A_session_that_ends_during_the_game_is_renewed()
    {
        using var player = Player.Guest();
        var session = player.Markets.GetCurrentWorld()!.GameSessionId;
        player.Client.World.ExpireSessions(marketsToo: false);
        player.Client.Get<IQuorMessenger>().SendBackendMessage(new RequestCityResourcesServiceGetResources());
        player.Reach(GameStateId.AutomaticLogin);
        player.Reach(GameStateId.City);
        Assert.NotEqual(session, player.Markets.GetCurrentWorld()!.GameSessionId);
    }

    [Theory]
    [InlineData("LAST_WORLD_ID", "gone")]
    [InlineData("LAST_MARKET_ID", "fr")]
    public void The_city_is_found_although_the_last_world_is_gone_or_another_market_was_browsed(string key, string value)
    {
        using var player = Player.Guest();
        var world = player.Markets.GetCurrentWorld()!.World.Id;
        player.Client.Restart(_ => PlayerPrefsHelper.SetString(key, value));
        player.Reach(GameStateId.City);

        Assert.Equal(world, player.Markets.GetCurrentWorld()!.World.Id);
        Assert.Equal(0, player.Faults.Seen("/fr/mobile/mobilemaster/re-login"));
    }

    [Fact]
    public void A_refused_world_login_ends_on_the_login_screen_with_its_reason()
    {
        using var player = Player.Guest();
        player.Faults.Refuse("mobilegame/login", Refusal);
        player.Client.Restart();
        player.Reach(GameStateId.Login);
        player.See(DialogConstants.GenericErrorPopup);
        Assert.True(player.Reads(Refusal.message));

        player.Click("buttonComponent");
        player.Click("buttonChosePlayNow");
        player.Reach(GameStateId.City);
        Assert.Equal(1, player.Faults.Seen("/register-guest"));
    }

    [Fact]
    public void A_guest_whom_the_market_refuses_can_try_again_or_begin_anew()
    {
        using var player = Player.Guest();
        var password = player.Account.GetPassword();
        player.Faults.Refuse("/re-login", 401);
        player.Faults.Refuse("mobilemaster/login", Refusal, times: 2);
        player.Client.Restart();
        player.Click("buttonComponent");
        Assert.Equal((password, false), (player.Account.GetPassword(), player.Account.HasExistingSession()));
        player.Click("buttonChosePlayNow");
        player.Click("buttonComponent");

        player.Click("buttonChoseAccount");
        player.Click("accept");
        player.Click("buttonBack");
        player.Click("buttonChosePlayNow");
        player.Click("buttonSelectHumans");
        player.Reach(GameStateId.City);
        Assert.NotEqual(password, player.Account.GetPassword());
    }

    [Theory]
    [InlineData("/version", 500, "buttonComponent")]
    [InlineData("/version", 503, "retryButton")]
    [InlineData("mobilegame/login", 500, "buttonComponent")]
    [InlineData("mobilegame/login", 503, "retryButton")]
    [InlineData("StartupService.getData", 503, "retryButton")]
    public void A_server_in_trouble_is_tried_again_from_a_popup(string target, int status, string button)
    {
        using var player = Player.Guest();
        player.Faults.Refuse(target, status);
        player.Client.Restart();
        player.Click(button);
        player.Reach(GameStateId.City);
        Assert.Null(player.Window);
    }

    [Fact]
    public void A_world_login_without_a_session_ends_on_the_login_screen()
    {
        using var player = Player.Guest();
        player.Faults.Answer("mobilegame/login", """{"__class__":"MobileGameLoginResponseVO","raceSelected":true}""");
        player.Client.Restart();
        player.Reach(GameStateId.Login);
        Assert.Contains(player.Client.Problems, problem => problem.Contains("csrfToken or gameSessionId is null"));
    }

    [Fact]
    public void A_reply_that_arrives_after_the_logout_logs_nobody_in()
    {
        using var player = Player.Guest();
        var late = player.Faults.Hold("mobilegame/login");
        player.Client.Restart();
        player.Until(() => late.Reached.IsCompleted);
        player.Client.Get<IAccountController>().WorldLogout(switchToLoginScreen: true);
        late.Release();
        player.Click("buttonChosePlayNow");
        player.Reach(GameStateId.City);
        Assert.Equal(1, player.Faults.Seen("mobilemaster/login"));
        Assert.Equal(3, player.Faults.Seen("mobilegame/login"));
    }

    [Fact]
    public void The_logout_waits_for_what_was_still_queued_but_not_for_ever()
    {
        using var player = Player.Guest();
        var last = player.Faults.Hold("CityMapService.moveBuilding");
        new RequestBatcher(player.Client.Get<IQuorMessenger>()).QueueRequest(new RequestCityMapServiceMoveBuilding(1, 0, 0));
        var waited = Stopwatch.StartNew();

        player.Client.Get<ManualLogoutCommand>().Execute();
        player.Until(() => last.Reached.IsCompleted && player.Faults.Seen("mobilegame/logout") == 1);

        Assert.True(waited.Elapsed.TotalSeconds > 1.9, "The logout did not wait for the answer.");
    }

    [Fact]
    public void Quitting_waits_for_what_is_under_way_and_for_what_its_answer_brings_about()
    {
        using var player = Player.Guest();
        var messenger = player.Client.Get<IQuorMessenger>();
        var late = player.Faults.Hold("CityMapService.moveBuilding");
        var sellNext = new BaseRequestCallback(
            () => new RequestBatcher(messenger).QueueRequest(new RequestCityMapServiceRemoveBuilding(1)));
        messenger.SendBackendMessage(sellNext, new RequestCityMapServiceMoveBuilding(1, 0, 0));
        player.Until(() => late.Reached.IsCompleted);
        using var answer = new Timer(_ => late.Release(), null, dueTime: 2500, Timeout.Infinite);

        player.Client.Restart();

        Assert.Equal(1, player.Faults.Seen("CityMapService.removeBuilding"));
    }

    [Fact]
    public void A_guest_who_logs_out_sees_no_failure_of_it_and_starts_afresh()
    {
        using var player = Player.Guest();
        player.Faults.Refuse("mobilegame/logout", 401);
        player.Client.Get<ManualLogoutCommand>().Execute();
        player.Until(() => player.Client.Tracker.Breadcrumbs.Any(crumb => crumb.Contains("ErrorCode: 401")));
        player.Reach(GameStateId.Login);
        Assert.Null(player.Window);

        player.Client.Restart();
        player.Reach(GameStateId.RaceSelection);
    }

    [Fact]
    public void The_reason_for_a_refused_logout_is_shown()
    {
        using var player = Player.Registered();
        player.Faults.Refuse("mobilegame/logout", Refusal);

        player.Client.Get<ManualLogoutCommand>().Execute();

        player.Reach(GameStateId.Login);
        player.See(DialogConstants.GenericErrorPopup);
        Assert.True(player.Reads("Not today."));
    }

    [Fact]
    public void Whoever_logged_out_finds_the_form_filled_at_the_next_start()
    {
        using var player = Player.Registered();
        player.Client.Get<ManualLogoutCommand>().Execute();
        player.Client.Restart();
        player.Reachable("buttonLogin");
        Assert.False(player.Reads(Player.Password));
        player.Press(Key.Enter);
        player.Click("selectWorldButton");
        player.Reach(GameStateId.City);
    }

    [Fact]
    public void The_administrators_token_wins_over_the_saved_session()
    {
        using var player = Player.Guest();
        var setter = player.Client.Get<IAccountModelSetter>();
        setter.SetLoginToken(player.Client.World.IssueLoginToken(player.Client.Get<IOwnPlayerModelDataProvider>().Id));
        setter.SetIsAdminLogin(true);
        player.Client.Restart();
        player.Reach(GameStateId.City);
        Assert.Equal((1, 0), (player.Faults.Seen("/token-login"), player.Faults.Seen("/re-login")));
    }

    [Fact]
    public void A_forced_update_stops_an_automatic_login()
    {
        using var player = Player.Guest();
        player.Faults.ForceUpdate = true;
        player.Client.Restart();
        player.See(DialogConstants.GenericErrorPopup);
        Assert.IsType<OutdatedPopupConfiguration>(player.Window!.DialogParams);
        Assert.Equal(1, player.Faults.Seen("StartupService.getData"));
    }

    /// <summary>Deletes saved files, and then begins as the program does.</summary>
    private static void Lose(TestClient client, params string[] files)
    {
        var folder = new DirectoryInfo(client.Stage.DataFolder);
        foreach (var file in files.SelectMany(name => folder.GetFiles(name, SearchOption.AllDirectories)))
            file.Delete();
        client.Stage.Get<SavedLogins>().ResumeOwner = client.World.ResumeOwner;
    }

    private static void CutOff(TestClient client, string name)
    {
        var file = Path.Combine(client.Stage.DataFolder, name);
        File.WriteAllBytes(file, File.ReadAllBytes(file)[..20]);
    }
}
