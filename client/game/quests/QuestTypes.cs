namespace Tessary.Client.Game.Quests;

/// <summary>The types that the client tells apart; the server has more.</summary>
public static class QuestTypes
{
    public const string
        REPEATING = "repeating",
        TUTORIAL = "tutorial",
        STORY = "story",
        NORMAL = "normal",
        DAILY_LOGIN = "daily_login",
        VIDEO_AD = "video_ad",
        FAKE_LAST_QUEST_MILESTONE_QUEST = "fake_last_quest_milestone_quest";
}
