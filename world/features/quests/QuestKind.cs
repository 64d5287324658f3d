namespace Tessary.World.Features;

/// <summary>
/// What all quests of one origin have in common: those of the story, of a season… Every subclass is found by itself and made
/// once; it keeps no state of its own.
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

    /// <summary>The event or season that is on, for types that are shown with it.</summary>
    public virtual string? SubTypeOf(Turn turn) => null;

    public abstract string HeadlineOf(QuestPlan plan);

    /// <summary>A word by which the client tells special quests.</summary>
    public virtual string? MarkOf(QuestPlan plan) => null;

    /// <summary>Up to which amount the progress towards a goal is counted.</summary>
    public virtual int MostOf(QuestPlan plan, Goal goal) => goal.Amount;

    public abstract List<Reward> RewardsOf(QuestUnderway quest);

    /// <summary>Ends a quest that is done and was taken from the list, and gives what it pays.</summary>
    public virtual List<Reward> Finish(Turn turn, QuestUnderway quest) => RewardsOf(quest);

    public static QuestKind? Find(string name) => All.GetValueOrDefault(name);
}
