using Tessary.Api.Records;
using Tessary.Client.Core.Accounts.Email;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Popups;

namespace Tessary.Client.Tests.Core.Accounts;

public sealed class AccountWindowTests
{
    [Fact]
    public void A_guest_who_wants_to_log_out_registers_first_and_can_come_back()
    {
        using var player = Player.Guest();
        player.Open(
            DialogConstants.LogoutConfirmationPopup, new ConfirmationPopupParam("Warning", "You will lose all your progress."));
        player.Photograph("logout");
        player.Click("emailRegisterButton");

        player.Type("playerNameInput", "A$l ");
        player.Photograph("naming");
        Assert.True(player.Reads("21 chars left") && player.Reads("at least 4 characters long.\nYour name can not start or end"));
        player.Type("playerNameInput", Player.Name);
        player.Press(Key.Enter);

        player.See(DialogConstants.CreatePassword);
        player.Type("emailInput", "nobody");
        player.Type("passwordInput", "ALDERMOOR");
        player.Photograph("register");
        Assert.True(player.Reads("Please enter a valid email address.\nThe password cannot be the same as your name."));
        Assert.False(player.CanUse("confirmButton"));
        player.Type("emailInput", Player.Email);
        player.Type("passwordInput", Player.Password);
        player.Press(Key.Enter);
        player.Click("newsletterToggle");
        player.Photograph("newsletter");
        Assert.Equal(0, player.Faults.Seen("MobileService.convertGuest"));
        player.Click("confirmButton");

        player.See(DialogConstants.Mentor);
        Assert.True(player.Reads($"Thank you for your registration, {Player.Name}.") && player.Markets.IsLoggedIntoWorld());
        player.Press(Key.Enter);
        player.Click("buttonBack");
        player.LogIn(Player.Email);
        player.Click("selectWorldButton");
        player.Reach(GameStateId.City);
    }

    [Fact]
    public void Who_thinks_better_of_logging_out_stays_after_registering()
    {
        using var player = Player.Guest();
        player.Open(DialogConstants.LogoutConfirmationPopup, new ConfirmationPopupParam("Warning", ""));
        player.Click("emailRegisterButton");
        player.See(DialogConstants.CreateUsername);
        player.Client.Get<CloseAllDialogsCommand>().Execute();
        player.Until(() => player.Window is null);

        player.Client.Get<RegisterDirectPlayAccountCommand>().Execute(Player.Email, Player.Password, false);
        player.Click("MentorWithBubble_content");
        player.Until(() => player.Window is null);
        player.Client.Host.RunFor(1);
        Assert.Equal(GameStateId.City, player.Client.State);
    }

    [Fact]
    public void A_refused_registration_returns_to_the_first_step_and_keeps_the_guests_password()
    {
        using var player = Player.Guest();
        var password = player.Account.GetPassword();
        player.Faults.Refuse(
            "MobileService.convertGuest", new SoftGameExceptionVO { code = 5003, title = "No", message = "Taken." });
        player.Client.Get<OpenDialogCommand>().Execute(DialogConstants.CreatePassword);
        player.Type("emailInput", Player.Email);
        player.Type("passwordInput", Player.Password);
        player.Click("confirmButton");
        player.Click("confirmButton");
        player.Click("buttonComponent");

        Assert.Equal(Player.Email, ((InputField)player.Reachable("emailInput")).Text);
        Assert.Equal((password, true), (player.Account.GetPassword(), player.Account.IsGuest()));
    }

    [Fact]
    public void A_double_click_on_the_address_does_not_also_answer_the_question_about_the_newsletter()
    {
        using var player = Player.Guest();
        player.Client.Get<OpenDialogCommand>().Execute(DialogConstants.CreatePassword);
        player.Type("emailInput", Player.Email);
        player.Type("passwordInput", Player.Password);
        var place = player.Reachable("confirmButton").Node.WorldRect.Center;

        player.Client.Host.Tap(place);
        player.Client.Host.RunFor(0.1);
        player.Client.Host.Tap(place);
        player.Client.Host.RunFor(1);
        Assert.Equal((true, true), (player.Shows("newsletterToggle"), player.Account.IsGuest()));

        player.Client.Host.Tap(place);
        player.Until(() => !player.Account.IsGuest());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_leaves_the_question_about_the_newsletter_is_not_registered(bool clicksBeside)
    {
        using var player = Player.Guest();
        player.Client.Get<OpenDialogCommand>().Execute(DialogConstants.CreatePassword);
        player.Type("emailInput", Player.Email);
        player.Type("passwordInput", Player.Password);
        player.Click("confirmButton");
        player.Reachable("newsletterToggle");
        player.Client.Host.RunFor(0.5);

        if (clicksBeside)
            player.Client.Host.Tap(new Vector2(200, 500));
        else
            player.Press(Key.Escape);

        player.Until(() => player.Window is null);
        player.Client.Host.RunFor(1);
        Assert.Equal((0, true), (player.Faults.Seen("MobileService.convertGuest"), player.Account.IsGuest()));
    }

    [Fact]
    public void Of_two_registrations_the_password_of_the_accepted_one_is_saved()
    {
        using var player = Player.Guest();
        var register = player.Client.Get<RegisterDirectPlayAccountCommand>();
        var first = player.Faults.Hold("MobileService.convertGuest");
        register.Execute(Player.Email, "the first one", false);
        player.Until(() => first.Reached.IsCompleted);
        register.Execute(Player.Email, "the second one", false);
        first.Release();
        player.Until(() => !player.Account.IsGuest());
        Assert.Equal("the first one", player.Account.GetPassword());
    }

    [Fact]
    public void Escape_closes_a_form_that_nobody_has_filled_in_without_a_complaint()
    {
        using var player = Player.Registered();
        player.Client.Get<OpenDialogCommand>().Execute(DialogConstants.ChangeEmail);
        player.Reachable("emailInput");
        player.Client.Host.RunFor(1);
        player.Press(Key.Escape);
        Assert.False(player.Reads("Please enter a valid email address."));
        player.Until(() => player.Window is null);
    }

    [Fact]
    public void The_address_changes_with_the_right_password_once_the_envelope_has_flown()
    {
        using var player = Player.Registered();
        player.Client.Get<OpenDialogCommand>().Execute(DialogConstants.ChangeEmail);
        player.Click("resendChangeEmailButton");
        player.Until(() => player.Reads("Your account's e-mail address is confirmed already."));
        player.Click("buttonComponent");
        player.Reachable("resendChangeEmailButton");

        player.Type("emailInput", "new@moor.example");
        player.Type("passwordInput", "not my password");
        player.Press(Key.Enter);
        player.Until(() => player.Reads("That is not your password."));
        player.Click("buttonComponent");
        player.Type("passwordInput", Player.Password);
        player.Press(Key.Enter);
        player.Until(() => !player.Shows("resendChangeEmailButton"));
        Assert.False(player.Shows("newsletterToggle"));

        player.Reachable("newsletterToggle");
        player.Click("confirmButton");
        player.Until(() => player.Reads($"Thank you for changing your e-mail, {Player.Name}."));
    }
}
