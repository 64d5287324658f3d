namespace Tessary.World.Features;

internal static class Quests
{
    /// <summary>The client starts its tutorial for as long as the list holds a quest of that type.</summary>
    public static List<QuestVO> Of(City city) => !city.IsTutorialPending ? [] :
    [
        new QuestVO
        {
            id = 1,
            type = "tutorial",
            state = "accepted",
            race = city.Race,
            questGiverId = $"{city.Race}_mentor",
            title = "A Place to Begin",
            headline = "Welcome home",
            description = "It is not much yet: a hall, a hut and a few trails. Walk with me, and we shall make a town of it.",
            rewards = [],
            successConditions = [new QuestSuccessConditionVO { id = 1, description = "Follow your mentor", maxProgress = 1 }],
        },
    ];
}
