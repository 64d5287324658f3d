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

        // In the tutorial the client plays in a city of its own. So it has not said yet that it entered this one, and was not
        // greeted by the chat.
        turn.City.IsEntered = true;
        Chat.Greet(turn);
        Quests.Offer(turn.City);
        turn.Responses.Add(new ResponseQuestServiceGetUpdates { ResponseData = QuestRecords.Of(turn) });
        return turn.TellMap();
    }
}
