namespace Tessary.World.Features;

/// <summary>
/// The story, in order. It goes on in every chapter, and its quests soon lead to whatever opens there. If a quest needs
/// something that the player does not have yet, its hints say so.
/// </summary>
[SavedAs("Story")]
internal sealed class Story : QuestKind
{
    public static readonly QuestPlan[] All = [.. StoryBegins.Quests, .. StoryGoesOn.Quests];

    public override QuestPlan[] Plans => All;

    public override string Type => "story";

    public override string HeadlineOf(QuestPlan plan) => Chapter.All[plan.Chapter - 1].Name;

    public override string MarkOf(QuestPlan plan) => "highlight";

    /// <summary>In the first chapter, quests give only the knowledge in their plan. Later ones give 4 points more.</summary>
    public override List<Reward> RewardsOf(QuestUnderway quest) =>
        Reward.AddUp([.. Quests.WagesFor(quest), .. quest.Chapter > 1 ? (Reward[])[Reward.Of(Resources.Knowledge, 4)] : []]);

    public override List<Reward> Finish(Turn turn, QuestUnderway quest)
    {
        turn.City.QuestsFinished++;
        turn.City.StoryTold.Add(quest.PlanId);
        return RewardsOf(quest);
    }
}
