namespace Tessary.World.Features;

partial class City
{
    public List<QuestUnderway> Quests { get; set; } = [];

    public int QuestsBegun { get; set; }

    /// <summary>The quests of the story that are behind the player.</summary>
    public HashSet<int> StoryTold { get; set; } = [];

    /// <summary>The chapter that the city was founded in, with which its story begins.</summary>
    public int FirstChapter { get; set; } = 1;

    public int LastErrand { get; set; }

    /// <summary>How many quests were finished, without those of events and seasons.</summary>
    public int QuestsFinished { get; set; }

    public EventProgress EventProgress { get; set; } = new();

    /// <summary>How many great goals were reached.</summary>
    public int GreatGoalsReached { get; set; }
}
