namespace Tessary.World.Features;

partial class City
{
    public List<QuestUnderway> Quests { get; set; } = [];

    public int QuestsBegun { get; set; }

    /// <summary>The ids of the story quests that the player has finished.</summary>
    public HashSet<int> StoryTold { get; set; } = [];

    /// <summary>The chapter with which the story begins in this city.</summary>
    public int FirstChapter { get; set; } = 1;

    public int LastErrand { get; set; }

    /// <summary>How many quests were finished, without those of events and seasons.</summary>
    public int QuestsFinished { get; set; }

    public EventProgress EventProgress { get; set; } = new();

    /// <summary>How many great goals were reached.</summary>
    public int GreatGoalsReached { get; set; }
}
