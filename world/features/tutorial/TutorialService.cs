namespace Tessary.World.Features;

internal static class TutorialService
{
    /// <summary>Ends the tutorial and returns the player's city. The client may send this request several times.</summary>
    public static CityMapVO Complete(Turn turn, RequestTutorialServiceComplete _)
    {
        if (turn.City.IsTutorialPending)
            Founding.CompleteTutorial(turn.City, turn.Chance);

        // The player enters this city only now, because the client plays the tutorial in a city of its own.
        turn.City.IsEntered = true;
        Chat.Greet(turn);
        Quests.Offer(turn);
        turn.Responses.Add(new ResponseQuestServiceGetUpdates { ResponseData = QuestRecords.Of(turn) });
        return turn.TellMap();
    }
}
