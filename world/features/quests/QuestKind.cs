namespace Tessary.World.Features;

/// <summary>
/// A kind of quest, such as those of the story. Subclasses must not keep any state, because all cities share one instance.
/// </summary>
internal abstract class QuestKind
{
    private static readonly Dictionary<string, QuestKind> All = Discovery.Types
        .Where(type => type.IsSubclassOf(typeof(QuestKind)) && !type.IsAbstract)
        .ToDictionary(SavedAsAttribute.NameOf, type => (QuestKind)Activator.CreateInstance(type)!);

    public abstract QuestPlan[] Plans { get; }

    /// <summary>The client's name for this kind of quest. It decides where the client shows the quest.</summary>
    public abstract string Type { get; }

    public virtual bool CanBeDeclined => false;

    /// <summary>The client's name for the event or season that the quest belongs to. Null for other quests.</summary>
    public virtual string? SubTypeOf(Turn turn) => null;

    public abstract string HeadlineOf(QuestPlan plan);

    /// <summary>A keyword that makes the client treat the quest in a special way.</summary>
    public virtual string? MarkOf(QuestPlan plan) => null;

    /// <summary>The progress towards a goal is counted up to this number.</summary>
    public virtual int MostOf(QuestPlan plan, Goal goal) => goal.Amount;

    public abstract List<Reward> RewardsOf(QuestUnderway quest);

    /// <summary>
    /// Called when the player finishes a quest, after it was removed from the city. Returns the rewards to give.
    /// </summary>
    public virtual List<Reward> Finish(Turn turn, QuestUnderway quest) => RewardsOf(quest);

    public static QuestKind? Find(string name) => All.GetValueOrDefault(name);
}
