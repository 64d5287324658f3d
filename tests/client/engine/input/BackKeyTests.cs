using Tessary.Client.Core.Communication.Errors;
using Tessary.Client.Engine.Device;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Errors;
using Tessary.Client.Engine.Ui.Dialogs.Popups;
using Tessary.Client.Game.Hud.SidePanels;

namespace Tessary.Client.Tests.Engine.Input;

public sealed class BackKeyTests : MapTest
{
    /// <summary>
    /// Filled by Rebind during the base constructor. Field initializers of a derived class run
    /// before that, so this null does not overwrite the actor.
    /// </summary>
    private Actor sidePanels = null!;

    public BackKeyTests() =>
        Client.Get<BackButtonPressedWithoutOpenDialogsSignal>().Listen(Client.Get<ShowExitGamePromptCommand>().Execute);

    private bool IsAsking => Client.Get<IDialogModelDataProvider>().HasOpenDialogs;

    [Fact]
    public void Escape_asks_whether_to_leave_Escape_again_stays_and_yes_quits()
    {
        PressEscape();
        Assert.True(IsAsking);
        PressEscape();
        Assert.False(IsAsking || Host.Stage.QuitRequested);
        PressEscape();
        Host.Click(Client.Find<ConfirmationContent>().Node.SelfAndDescendants().First(node => node.Name == "accept"));
        Assert.True(Host.Stage.QuitRequested);
        Assert.Empty(Client.Problems);
    }

    [Fact]
    public void An_open_side_panel_takes_the_key_and_the_tutorial_even_keeps_windows_open()
    {
        sidePanels.Answer("IsAnyPanelExpanded", true);
        PressEscape();
        Assert.False(IsAsking);

        // The prompt is opened by its command, because the expanded panel would take the key. With
        // the script active, Escape must then leave it open.
        Client.Get<ShowExitGamePromptCommand>().Execute();
        Host.RunFor(1);
        Script.Answer("IsActive", true);
        PressEscape();
        Assert.True(IsAsking);
    }

    [Theory]
    [InlineData(500)]
    [InlineData(503)]
    public void Escape_presses_an_error_s_button_but_offers_to_leave_where_that_could_only_try_again(int status)
    {
        Client.Get<IErrorPopupController>().OpenGenericErrorPopup(new());
        Host.RunFor(1);
        // The generic popup has a button that Escape can press, which closes it.
        PressEscape();
        Assert.False(IsAsking);

        Client.Get<IErrorPopupController>().OpenUnrecoverableErrorPopup(new InvalidServerResponseCodeError(status));
        Host.RunFor(1);
        // Here Escape must not try again but has to bring up the question about leaving, whose
        // accept button then quits.
        PressEscape();
        Host.Click(Client.Find<ConfirmationContent>().Node.SelfAndDescendants().First(node => node.Name == "accept"));
        Assert.True(Host.Stage.QuitRequested);
    }

    protected override void Rebind(Container container) => sidePanels = Actor.Bind<ISidePanelViewDataProvider>(container);

    private void PressEscape()
    {
        Host.PressKey(Key.Escape);
        // A second gives a dialog time to open or close before the next check.
        Host.RunFor(1);
    }
}
