namespace Tessary.World.Features;

internal static class TutorialService
{
    /// <summary>
    /// Ends the tutorial and returns the player's city. The client repeats the request until it has received the answer, but only
    /// the first request founds the city anew.
    /// </summary>
    public static CityMapVO Complete(Turn turn, RequestTutorialServiceComplete _)
    {
        if (turn.City.IsTutorialPending)
            Founding.CompleteTutorial(turn.City, turn.Chance);

        // During the tutorial, the client plays in a city of its own. So it has neither reported that it entered this city, nor
        // been greeted by the chat.
        turn.City.IsEntered = true;
        Chat.Greet(turn);
        Quests.Offer(turn.City);
        turn.Responses.Add(new ResponseQuestServiceGetUpdates { ResponseData = QuestRecords.Of(turn) });
        return turn.TellMap();
    }
}
