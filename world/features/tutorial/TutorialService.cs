namespace Tessary.World.Features;

internal static class TutorialService
{
    /// <summary>
    /// The client repeats this until it has seen the answer, so once the tutorial is over it only shows the city.
    /// </summary>
    public static CityMapVO Complete(Turn turn, RequestTutorialServiceComplete _)
    {
        if (turn.City.IsTutorialPending)
            Founding.CompleteTutorial(turn.City, turn.Chance);

        // The client has stood in its own city all the while, told nobody when it came, and was not let into the chat.
        turn.City.IsEntered = true;
        Chat.Greet(turn);
        Quests.Offer(turn.City);
        turn.Responses.Add(new ResponseQuestServiceGetUpdates { ResponseData = QuestRecords.Of(turn) });
        return turn.TellMap();
    }
}
