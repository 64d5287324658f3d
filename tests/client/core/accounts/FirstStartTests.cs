using System.Text;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Tests.Core.Accounts;

public sealed class FirstStartTests
{
    [Theory]
    [InlineData("Humans")]
    [InlineData("Elves")]
    public void A_new_player_reaches_the_city_as_a_guest_and_is_back_there_after_a_restart(string people)
    {
        using var player = Player.New();
        if (people == "Elves")
            player.Click("leftButton");
        var button = (Button)player.Reachable($"buttonSelect{people}");
        player.Photograph($"race-{people}");
        player.Press(Key.Enter);
        button.Click();
        player.Reach(GameStateId.City);

        var name = player.Account.GetAccountName();
        Assert.Equal(people.ToLowerInvariant(), player.Client.Get<IOwnPlayerModelDataProvider>().Race?.GetRaceId());
        Assert.True(player.Account.IsGuest());
        Assert.Matches("^[0-9a-f]{64}$", player.Account.GetPassword());
        Assert.Empty(player.Client.Problems);

        player.Client.Restart();
        player.Reach(GameStateId.City);
        Assert.Equal(name, player.Client.Get<IOwnPlayerModelDataProvider>().Username);
        Assert.Equal((1, 1), (player.Faults.Seen("/register-guest"), player.Faults.Seen("/re-login")));
        Assert.Empty(player.Client.Problems);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_leaves_while_the_city_is_being_founded_is_there_at_the_next_start(bool isWorldOutOfReach)
    {
        using var player = Player.New();
        if (isWorldOutOfReach)
            player.Faults.DropRequest("/mobilegame/login");
        player.Click("buttonSelectHumans");
        if (isWorldOutOfReach)
            player.Until(() => player.Faults.Seen("/mobilegame/login") > 0);

        player.Client.Restart();

        player.Reach(GameStateId.City);
        Assert.Equal(1, player.Faults.Seen("/register-guest"));
    }

    [Fact]
    public void No_secret_reaches_a_file_or_a_log_in_the_clear()
    {
        using var player = Player.Guest();
        var files = Directory.GetFiles(player.Client.Stage.DataFolder, "*", SearchOption.TopDirectoryOnly);
        var written = string.Concat(files.Select(file => Encoding.Latin1.GetString(File.ReadAllBytes(file))))
            + string.Concat(player.Client.Tracker.Breadcrumbs);

        Assert.Contains(player.Account.GetAccountName(), written);
        Assert.DoesNotContain(player.Account.GetPassword(), written);
        Assert.DoesNotContain(player.Account.GetMasterSessionToken(), written);
        Assert.DoesNotContain(player.Markets.GetCurrentWorld()!.GameSessionId, written);
    }

    [Fact]
    public void The_pages_turn_by_drag_and_by_key_and_offer_nothing_while_they_move()
    {
        using var player = Player.New();
        var host = player.Client.Host;
        player.Reachable("buttonSelectHumans");
        host.Drag(new Vector2(700, 700), new Vector2(1200, 700));
        Assert.False(player.Shows("buttonSelectHumans") || player.Shows("buttonSelectElves") || player.Shows("leftButton"));

        player.Reachable("buttonSelectElves");
        player.Press(Key.Right);
        player.Reachable("buttonSelectHumans");
        Assert.False(player.Shows("rightButton"));
    }

    [Fact]
    public void A_start_without_a_world_goes_on_once_it_is_there()
    {
        using var player = Player.New(client => client.World.StopAsync().GetAwaiter().GetResult());
        player.See(DialogConstants.RetryErrorPopup);
        player.RestartWorld();
        player.Click("buttonComponent");
        player.Click("buttonSelectHumans");
        player.Reach(GameStateId.City);
    }

    [Fact]
    public void While_a_country_does_not_answer_another_one_can_be_chosen()
    {
        using var player = Player.New(client => client.World.Faults.Hold("/version"));
        player.Click("buttonSelectHumans");
        player.Click("openMarketSelectionButton");
        player.Click("DE");
        player.Click("selectMarketButton");

        player.Click("buttonSelectHumans");
        player.Reach(GameStateId.City);
        Assert.StartsWith("de", player.Markets.GetCurrentWorld()!.World.Id);
    }

    [Theory]
    [InlineData("/version")]
    [InlineData("/register-guest")]
    [InlineData("mobilegame/login")]
    public void Maintenance_is_waited_out_and_the_choice_can_be_made_again(string target)
    {
        using var player = Player.New(client => client.World.Faults.Refuse(target, 503));
        if (target != "/version")
            player.Click("buttonSelectHumans");
        player.See(DialogConstants.ServerUpdateErrorPopup);
        player.Faults.Maintenance = true;
        player.Photograph("maintenance");
        player.Press(Key.Escape);
        player.See(DialogConstants.ConfirmationPopupAboveErrors);
        player.Press(Key.Escape);
        player.Click("retryButton");
        player.Until(() => player.Reads("wait for 0 seconds"));
        player.Until(() => player.Reads("wait for 29 seconds"));

        player.Faults.Maintenance = false;
        player.Client.Host.RunFor(30);
        player.Click("buttonSelectHumans");
        player.Reach(GameStateId.City);
    }

    [Theory]
    [InlineData("")]
    [InlineData("""{"__class__":"SuccessVO"}""")]
    [InlineData("""{"__class__":"MobileRegistrationResponseVO","playerId":7,"name":"x","mid":"y"}""")]
    public void A_useless_answer_to_the_registration_leads_to_the_login_screen_and_a_second_try_works(string answer)
    {
        using var player = Player.New(client => client.World.Faults.Answer("/register-guest", answer));
        player.Click("buttonSelectHumans");
        player.See(DialogConstants.RetryErrorPopup);
        Assert.False(player.Account.HasExistingSession());

        player.Click("buttonComponent");
        player.Click("buttonChosePlayNow");
        player.Click("buttonSelectHumans");
        player.Reach(GameStateId.City);
    }

    [Fact]
    public void A_lost_reply_to_the_registration_is_repeated_unseen()
    {
        using var player = Player.New(client => client.World.Faults.DropReply("/register-guest"));
        player.Click("buttonSelectHumans");
        player.Reach(GameStateId.City);
        Assert.Equal(2, player.Faults.Seen("/register-guest"));
    }
}
