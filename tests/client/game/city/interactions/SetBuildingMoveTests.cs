/*
 * Moves a house while the bound data provider declares buildings to be part of a set, and answers
 * the popup that this brings up.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Buildings.Sets;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.City.Modes;

namespace Tessary.Client.Tests.Game;

public sealed class SetBuildingMoveTests()
    : TouchTest(container => Actor.Bind<ISetBuildingsDataProvider>(container).Answer("IsSetBuilding", true))
{
    [Theory]
    [InlineData(true, 15, 11)]
    [InlineData(false, 15, 9)]
    public void A_producing_set_building_moves_only_once_the_player_has_confirmed_it(bool confirms, int x, int y)
    {
        Enter(CityActionState.MOVE_ENTITY);
        Drag((15, 9), (15, 11));
        Mayor.Player.See(DialogConstants.ConfirmationPopupSetBuildingMovement);
        Photograph("set-building");
        // The drop alone must send nothing: no move is pending until the popup is answered. Ok
        // then leaves the house at (15, 11), and Cancel puts it back at (15, 9).
        Assert.Equal(0, House.PendingMoveRequestCount);

        var wanted = confirms ? "Ok" : "Cancel";
        // The button is reached through its caption, and Single fails if two texts on the screen
        // read the same.
        Host.Click(Host.Stage.Scenes.FindAll<Text>().Single(text => text.Text == wanted).Node.GetInParents<Button>()!);
        Mayor.AwaitAnswers();
        Assert.Equal((new GridPosition(x, y), null), (House.Position, Selected));
        Mayor.ExpectTheWorldToAgree();
    }
}
