using Tessary.Client.Engine.Input;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Errors;
using Tessary.Client.Engine.Ui.Dialogs.Popups;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Hud.Tooltips;
using static Tessary.Client.Engine.Ui.Dialogs.DialogConstants;

namespace Tessary.Client.Tests.Engine.Ui.Dialogs;

/// <summary>Windows under the keyboard and on screens of any shape.</summary>
public sealed class WindowHandlingTests : IDisposable
{
    private readonly WindowRig rig = new();

    public WindowHandlingTests()
    {
        rig.Container.AddComponent<QuorStandaloneInputModule>(new Node());
        rig.Content.With("templates/social/rankings/windows/Ranking.xml", """
            <Template based-on="Dialogs/PlainWindow" title-key="Form" content="SettingsMore_content" />
            """);
        rig.Content.With("templates/hud/settings/SettingsMore_content.xml", """
            <Template>
              <BaseContent KeyboardForm.submit="send">
                <Use template="Widgets/InputField" name="field" anchor="top" />
                <Use template="Widgets/Button" name="send" anchor="bottom" with="TextTooltip" TextTooltip.key="Sends it" />
              </BaseContent>
            </Template>
            """);
    }

    public void Dispose() => rig.Dispose();

    [Theory]
    [InlineData(false), InlineData(true)]
    public void Enter_closes_a_notice_but_answers_no_question(bool isQuestion)
    {
        OpenSettled(ConfirmationPopup, new ConfirmationPopupParam("", "") { ShowCancel = isQuestion });

        rig.Host.PressKey(Key.Enter);
        rig.Settle();

        Assert.Equal(isQuestion, rig.Windows.Count > 0);
    }

    [Fact]
    public void Enter_answers_a_notice_as_soon_as_it_stands_there_but_not_before()
    {
        var notice = rig.Open(ConfirmationPopup, new ConfirmationPopupParam("", "") { ShowCancel = false });
        while (rig.Model.HasOpenDialog(notice) && !notice.FinishedAnimating)
            rig.Host.PressKey(Key.Enter);
        Assert.True(rig.Model.HasOpenDialog(notice));

        rig.Host.PressKey(Key.Enter);

        Assert.False(rig.Model.HasOpenDialog(notice));
    }

    [Theory]
    [InlineData("ErrorGeneric", "field")]
    [InlineData("ErrorGeneric", "send")]
    [InlineData("Inventory", "field")]
    [InlineData("Inventory", "send")]
    [InlineData(null, "field")]
    [InlineData(null, "send")]
    public void A_covered_hidden_or_closing_window_takes_no_keys(string? above, string selected)
    {
        var form = OpenSettled(Ranking);
        var (field, sent) = (rig.Part(form, "field").Require<InputField>(), 0);
        rig.Host.Type("a");
        rig.Part(form, "send").Require<Button>().Clicked += () => sent++;
        field.Submitted += _ => sent++;
        rig.Part(form, selected).Require<Selectable>().Select();

        if (above is null)
            rig.Get<CloseDialogCommand>().Execute(form);
        else
            OpenSettled(GetDialogByName(above)!, new ErrorPopupConfiguration());
        rig.Host.Type("b");
        rig.Host.PressKey(Key.Enter);

        Assert.Equal(("a", 0), (field.Text, sent));
        Assert.False(rig.Model.HasOpenDialog(GenericErrorPopup));
    }

    [Fact]
    public void The_Enter_that_opens_a_popup_does_not_answer_it()
    {
        var send = rig.Part(OpenSettled(Ranking), "send").Require<Button>();
        send.Clicked += () => rig.Open(GenericErrorPopup, new ErrorPopupConfiguration());
        send.Select();

        rig.Host.PressKey(Key.Enter);
        rig.Settle();

        Assert.Equal(["Ranking", "ErrorGeneric"], rig.Visible);
    }

    [Theory]
    [InlineData(1024, 768)]
    [InlineData(3440, 1440)]
    [InlineData(700, 1200)]
    public void A_window_follows_a_resize_even_while_it_arrives_and_the_dimmer_reaches_the_new_corners(int width, int height)
    {
        var (window, screen) = (rig.Open(Ranking), new Vector2(width, height));
        rig.Host.RunFrames(4);
        rig.Host.Stage.ScreenSize = Vector2.Zero;
        rig.Host.RunFrames(2);
        rig.Host.Stage.ScreenSize = screen;
        rig.Settle();

        var frame = rig.Part(window, "windowContainer");
        Assert.Equal(width / 2f, frame.WorldRect.Center.X, 0.5);
        Assert.Equal(frame.Size.X / frame.Size.Y, frame.WorldRect.Size.X / frame.WorldRect.Size.Y, 0.001);
        AssertOnScreen(frame);
        rig.Host.Tap(frame);
        Assert.True(rig.Model.HasOpenDialogs);
        rig.Host.Tap(screen - Vector2.One);
        Assert.False(rig.Model.HasOpenDialogs);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_tooltip_goes_when_the_screen_is_resized_or_its_window_is_replaced(bool resizes)
    {
        rig.Part(OpenSettled(Ranking), "send").Require<TextTooltip>().ShowTooltip();
        rig.Settle();
        Assert.Single(rig.Host.Stage.Scenes.FindAll<BrixTooltipComponent>());

        if (resizes)
            rig.Host.Stage.ScreenSize = new Vector2(1024, 768);
        else
            rig.Open(Inventory);
        rig.Settle();

        Assert.Empty(rig.Host.Stage.Scenes.FindAll<BrixTooltipComponent>());
    }

    [Fact]
    public void The_button_of_a_popup_with_an_endless_text_stays_on_the_screen()
    {
        var text = string.Concat(Enumerable.Repeat("The server has a great deal to say about this. ", 60));

        var window = OpenSettled(GenericErrorPopup, new EmailErrorPopupConfiguration(text));

        AssertOnScreen(rig.Part(window, "buttonComponent"));
        AssertOnScreen(rig.Part(window, "titleContainer"));
    }

    [Fact]
    public void A_confirmation_grows_by_its_extra_size_and_may_do_without_cancel_button_and_action()
    {
        var question = new ConfirmationPopupParam("Title", "Sure?");
        var plain = OpenSettled(ConfirmationPopup, question);
        var large = OpenSettled(ConfirmationPopup, question.SetExtraSize(100, 50).SetShowCancel(false));

        Assert.Equal(new Vector2(100, 50), rig.Part(large, "windowContainer").Size - rig.Part(plain, "windowContainer").Size);
        Assert.Equal((true, false), (rig.Part(plain, "cancel").ActiveSelf, rig.Part(large, "cancel").ActiveSelf));
        rig.Host.Click(rig.Part(large, "accept"));
        Assert.Equal([plain], rig.Model.GetOpenDialogs());
    }

    private OpenedDialogData OpenSettled(DialogBase dialog, object? parameter = null)
    {
        var window = rig.Open(dialog, parameter);
        rig.Settle();
        return window;
    }

    private void AssertOnScreen(Node node)
    {
        var screen = new Rect(Vector2.Zero, rig.Host.Stage.ScreenSize);
        Assert.True(
            screen.Contains(node.WorldRect.Min) && screen.Contains(node.WorldRect.Max), $"{node} lies at {node.WorldRect}.");
    }
}
