using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Hud.Portraits;
using Tessary.Client.Game.Hud.Settings;
using Tessary.Client.Game.Hud.TopBar;

namespace Tessary.Client.Tests.Game;

public sealed class SettingsJourneyTests : HudJourney
{
    private const string Update = "SettingsService.updateSettings";

    [Fact]
    public void Switches_change_nothing_until_clicked_and_last_over_a_restart()
    {
        OpenSettings("Gameplay");
        Assert.Equal((true, true, true, false, false), Choices());

        foreach (var name in new[] { "music", "diamondConfirmation", "unifyManufactories" })
            Player.Click(name);
        Player.Until(() => Mayor.Faults.Seen(Update) == 1);
        Assert.Equal((false, true, false, false, true), Choices());
        Client.Restart();
        OpenSettings("Gameplay");

        Assert.Equal((false, true, false, false, true), Choices());
        Assert.False(((Toggle)Player.Reachable("diamondConfirmation")).IsOn);
        Assert.Equal(1, Mayor.Faults.Seen(Update));
    }

    [Fact]
    public void Help_and_privacy_open_their_pages_and_leave_the_window_usable()
    {
        var opened = Client.Host.Desktop.OpenedAddresses;
        OpenSettings("Help");
        foreach (var (button, page) in new[] { ("wiki", "wiki."), ("support", "support."), ("discord", "chat.") })
        {
            Player.Click(button);
            Player.Until(() => opened.LastOrDefault()?.Contains(page) == true);
        }

        Player.Reachable("wiki");
        Player.ClickTab("Account");
        Player.Click("dataUsage");
        Player.Until(() => opened[^1] == Player.Markets.GetSelectedMarket().ServerBaseUrl);
        Player.Reachable("logout");
        Assert.Equal(4, opened.Count);
        Assert.False(Player.Shows("deleteAccount") || Player.Shows("personalisedAds") || Player.Reads("More"));
    }

    [Fact]
    public void Support_without_a_connection_offers_to_try_again()
    {
        var opened = new List<DialogBase>();
        Client.Get<DialogOpenedSignal>().Listen(window => opened.Add(window.Dialog));
        Mayor.Faults.DropRequest("SupportService.getSupportUrlForClientData", times: 3);
        OpenSettings("Help");

        Player.Click("support");

        Player.Until(() => opened.Contains(DialogConstants.RetryErrorPopup));
    }

    [Fact]
    public void A_guest_is_warned_before_logging_out_and_may_stay()
    {
        OpenSettings("Account");
        Player.Photograph("settings-guest");
        Player.Click("logout");
        Player.See(DialogConstants.LogoutConfirmationPopup);
        Player.Photograph("settings-warning");
        Player.Click("cancel");

        Player.Click("logout");
        Player.Click("accept");

        Player.Until(() => Client.State != GameStateId.City);
        Assert.Empty(Client.Stage.Scenes.FindAll<TopHUDMediator>());
    }

    [Fact]
    public void The_offer_names_a_guest_who_then_registers_and_logs_out_unasked()
    {
        Player.Click("playerNameNotification");
        Player.See(DialogConstants.CreateUsername);
        Player.Type("playerNameInput", "Aldermoor");
        Player.Click("confirmButton");
        Player.Click("MentorWithBubble_content");
        Player.Reachable("settingsButton");
        Assert.StartsWith("Aldermoor", Client.Find<PlayerHUDMediator>().Node.Read());
        Assert.False(Player.Shows("playerNameNotification"));

        OpenSettings("Account");
        Assert.False(Player.Shows("chooseName") || Player.Shows("changeEmail"));
        Player.Click("emailRegisterButton");
        Player.See(DialogConstants.CreatePassword);
        Player.Type("emailInput", "alder@moor.example");
        Player.Type("passwordInput", "open sesame");
        Player.Press(Key.Enter);
        Player.Click("newsletterToggle");
        Player.Click("confirmButton");
        Player.Click("MentorWithBubble_content");
        Player.Until(() => Player.CanUse("settingsButton") || Player.CanUse("logout"));
        if (Player.Window is null)
            OpenSettings("Account");
        Player.Reachable("changeEmail");
        Assert.False(Player.Shows("emailRegisterButton"));

        var opened = new List<DialogBase>();
        Client.Get<DialogOpenedSignal>().Listen(window => opened.Add(window.Dialog));
        Client.Get<OpenDialogAsQueuedCommand>().Execute(DialogConstants.RatingPopup);
        Player.Click("logout");
        Player.Reach(GameStateId.Login);
        Assert.Empty(opened);
    }

    private void OpenSettings(string tab)
    {
        Player.Click("settingsButton");
        Player.See(DialogConstants.SettingsWindow);
        Player.ClickTab(tab);
    }

    private (bool, bool, bool, bool, bool) Choices()
    {
        var settings = Client.Get<ISettingsModelDataProvider>();
        return (settings.ShouldPlayMusic(), settings.ShouldPlaySfx(), settings.ShouldShowDiamondConfirmation(),
            settings.ShouldEnableAutomaticUnifyWorkshopProduction(), settings.ShouldEnableAutomaticUnifyManufactoryProduction());
    }
}
