namespace Tessary.World.Features;

/// <summary>
/// The base class for the kinds of quests, such as those of the story or of a season. Every subclass is found automatically and
/// created only once, so it must not keep any state.
/// </summary>
internal abstract class QuestKind
{
    private static readonly Dictionary<string, QuestKind> All = Discovery.Types
        .Where(type => type.IsSubclassOf(typeof(QuestKind)) && !type.IsAbstract)
        .ToDictionary(SavedAsAttribute.NameOf, type => (QuestKind)Activator.CreateInstance(type)!);

    public abstract QuestPlan[] Plans { get; }

    /// <summary>The client shows each type in a place of its own.</summary>
    public abstract string Type { get; }

    public virtual bool CanBeDeclined => false;

    /// <summary>The theme of the running event or season, for quests that the client shows together with it.</summary>
    public virtual string? SubTypeOf(Turn turn) => null;

    public abstract string HeadlineOf(QuestPlan plan);

    /// <summary>A keyword that makes the client treat the quest in a special way.</summary>
    public virtual string? MarkOf(QuestPlan plan) => null;

    /// <summary>Up to which amount the progress towards a goal is counted.</summary>
    public virtual int MostOf(QuestPlan plan, Goal goal) => goal.Amount;

    public abstract List<Reward> RewardsOf(QuestUnderway quest);

    /// <summary>Ends a quest that is done and was taken from the player's list. Returns the rewards to give.</summary>
    public virtual List<Reward> Finish(Turn turn, QuestUnderway quest) => RewardsOf(quest);

    public static QuestKind? Find(string name) => All.GetValueOrDefault(name);
}
