/*
 * Fills the disk under a running game and again across a restart, to check that the player is told
 * both times, that a refused building costs nothing, and that building works once there is room.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Resources;
using Tessary.Client.Tests.Game;

namespace Tessary.Client.Tests.Survival;

public sealed class FullDiskTests
{
    [Fact]
    public void The_player_hears_why_nothing_is_saved_and_plays_on_once_there_is_room()
    {
        using var mayor = new Mayor();
        mayor.CloseGreetings();
        // Noted before the disk is full, to compare with after the refusal and at the end.
        var (money, buildings) = (mayor.Has(ResourceType.MONEY), mayor.Entities.Count);
        mayor.Faults.FullDisk = true;

        mayor.Place("R_Humans_Residential_1", 15, 11);
        mayor.Player.See(DialogConstants.GenericErrorPopup);
        Assert.True(mayor.Player.Reads("There is no room left to save your city in."));
        mayor.Player.Click("buttonComponent");
        mayor.AwaitAnswers();
        Assert.Equal((money, buildings), (mayor.Has(ResourceType.MONEY), mayor.Entities.Count));

        mayor.Client.Restart();
        mayor.Player.Until(() => mayor.Player.Reads("There is no room left to save your city in."));
        mayor.Player.Click("buttonComponent");
        // Room is made only after the restarted client has shown the message, so the game then
        // starts without another restart.
        mayor.Faults.FullDisk = false;
        mayor.Player.Click("buttonChosePlayNow");
        mayor.Player.Reach(GameStateId.City);
        mayor.Place("R_Humans_Residential_1", 15, 11);
        mayor.AwaitAnswers();
        mayor.ExpectTheWorldToAgree();
        Assert.Equal(buildings + 1, mayor.Entities.Count);
    }
}
