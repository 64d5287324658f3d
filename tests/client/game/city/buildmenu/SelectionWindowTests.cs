using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.City.Modes;

namespace Tessary.Client.Tests.Game;

public sealed class SelectionWindowTests : TouchTest
{
    [Fact]
    public void A_tap_opens_the_window_of_a_building_unless_it_collects_or_another_mode_is_on()
    {
        Mayor.Wait(3600);
        Tap(16, 10);
        Mayor.AwaitAnswers();
        Assert.Null(Mayor.Player.Window);

        Enter(CityActionState.MOVE_ENTITY);
        Tap(16, 10);
        Assert.Equal((House, null), (Selected, Mayor.Player.Window));

        Enter(CityActionState.DEFAULT);
        Tap(16, 10);
        Mayor.Player.See(DialogConstants.CityEntityResidence);
        Assert.Same(House, Mayor.Player.Window!.DialogParams);
    }

    [Fact]
    public void Escape_lets_go_of_the_building_as_the_close_button_does()
    {
        Tap(19, 8);
        Host.RunFor(1);
        Assert.Same(Workshop, Selected);

        Host.PressKey(Key.Escape);
        Host.RunFor(1);

        Assert.Equal((null, null), (Selected, Mayor.Player.Window));
    }

    [Fact]
    public void A_tap_on_a_building_that_is_still_selected_opens_its_window_again()
    {
        Tap(19, 8);
        Host.RunFor(1);
        Mayor.Get<CloseDialogCommand>().Execute(Mayor.Player.Window);
        Host.RunFor(1);

        Tap(19, 8);
        Host.RunFor(1);

        Assert.Same(Workshop, Mayor.Player.Window?.DialogParams);
    }
}
