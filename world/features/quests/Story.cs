namespace Tessary.World.Features;

/// <summary>The quests of the story, in order. They introduce the parts of the game one after another.</summary>
[SavedAs("Story")]
internal sealed class Story : QuestKind
{
    public static readonly QuestPlan[] All = [.. StoryBegins.Quests, .. StoryGoesOn.Quests];

    public override QuestPlan[] Plans => All;

    public override string Type => "story";

    public override string HeadlineOf(QuestPlan plan) => Chapter.All[plan.Chapter - 1].Name;

    public override string MarkOf(QuestPlan plan) => "highlight";

    /// <summary>From the second chapter on, each quest also gives 4 knowledge points.</summary>
    public override List<Reward> RewardsOf(QuestUnderway quest) =>
        Reward.AddUp([.. Quests.WagesFor(quest), .. quest.Chapter > 1 ? (Reward[])[Reward.Of(Resources.Knowledge, 4)] : []]);

    public override List<Reward> Finish(Turn turn, QuestUnderway quest)
    {
        turn.City.QuestsFinished++;
        turn.City.StoryTold.Add(quest.PlanId);
        return RewardsOf(quest);
    }
}
