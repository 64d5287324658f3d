using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.City.Modes;
using Tessary.Client.Tests.Game.City.Interactions;

namespace Tessary.Client.Tests.Game.City.BuildMenu;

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
}
