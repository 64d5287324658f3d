/*
 * Checks what the client does at start-up with a battle or negotiation that was left running. Each
 * test sets the activity first and then enters the Startup state, which either retreats or asks a
 * question. Signals and data that would come from the server are fired by hand, so the tests can
 * look at the moment before they arrive.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Popups;
using Tessary.Client.Game.Army.Battles;
using Tessary.Client.Game.Spire.Negotiation;
using Tessary.Client.Tests.Core.Frame.GameStates;

namespace Tessary.Client.Tests.Game;

public sealed class RunningActivitiesTests : GameStateRig
{
    private IRunningActivitiesModelManipulator Activities => Client.Get<IRunningActivitiesModelManipulator>();

    private ConfirmationPopupParam Question => (ConfirmationPopupParam)Dialogs.Single().DialogParams!;

    [Theory]
    [InlineData("world_map", "waves"), InlineData("spire", "manual"), InlineData("arena", "waves")]
    public void A_battle_that_cannot_be_continued_is_retreated_and_then_explained(string type, string state)
    {
        Activities.SetRunningBattle(new() { type = type, state = state, battleId = 7 });

        Go(GameStateId.Startup);
        Assert.Contains("Retreat(7)", Calls);
        // The retreat has been requested but not confirmed, so nothing may be explained yet. The
        // popup follows the signal.
        Assert.Empty(Dialogs);
        Client.Get<BattleRetreatedSignal.Trigger>().Fire();

        Assert.Same(DialogConstants.RetreatUnfinishedBattlePopup, Assert.Single(Dialogs).Dialog);
        Assert.False(Client.Get<IRunningActivitiesModelDataProvider>().HasRunningBattle());
    }

    [Fact]
    public void A_spire_battle_that_was_continued_and_then_given_up_is_not_asked_about_again()
    {
        Activities.SetRunningBattle(new() { type = "spire", state = "waves", battleId = 7 });
        Go(GameStateId.Startup);

        Question.OnConfirm!();
        Settle();
        Client.Get<BattleRetreatedSignal.Trigger>().Fire();
        Go(GameStateId.City);

        // The list keeps the dialogs opened so far, so a second question on entering the city
        // would show up as a further entry.
        Assert.Equal(
            [DialogConstants.ConfirmationPopup, DialogConstants.EncounterBattleResult], Dialogs.Select(data => data.Dialog));
    }

    [Theory]
    [InlineData(false, GameStateId.Spire), InlineData(true, GameStateId.TechTree)]
    public void A_negotiation_opens_the_spire_when_its_data_arrives_unless_the_player_has_left(bool leaves, GameStateId expected)
    {
        Activities.SetRunningDiplomacy(new() { pointId = 3 });
        Go(GameStateId.Startup);
        Question.OnConfirm!();
        // Without the negotiation data the confirmed answer must not start a transition, however
        // many of these frames pass.
        Client.Host.RunFrames(5);
        Assert.False(Machine.IsInTransition());
        if (leaves)
            Go(GameStateId.TechTree);

        // The point id matches the 3 of the running negotiation. The late data opens the spire
        // only if the player has stayed.
        Role<IDiplomacyDataProvider>().Answer("CurrentSpireDiplomacyData", Actor.Of<ISpireDiplomacyData>().Answer("PointId", 3));
        Client.Host.RunFrames();
        Settle();

        Assert.Equal(expected, Client.State);
        Assert.Equal(!leaves, Dialogs[^1].CloseGroup == DialogCloseGroup.SPIRE_DIPLOMACY);
    }
}
