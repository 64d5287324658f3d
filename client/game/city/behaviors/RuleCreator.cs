namespace Tessary.Client.Game.City.Behaviors;

/// <summary>
/// Creates the behaviour that a rule gives to an entity. The entity keeps the behaviour as long as the rule applies.
/// </summary>
public interface IBehaviorInfo
{
    IEntityBehavior CreateBehavior(Container container);
}

public sealed class BehaviorInfo<T>(object[] parameters) : IBehaviorInfo where T : class, IEntityBehavior
{
    public IEntityBehavior CreateBehavior(Container container) => container.Create<T>(parameters);

    public override string ToString() => typeof(T).Name;
}

/// <summary>Creates the rules and conditions of a rule set.</summary>
public interface IRuleCreator
{
    Container DiContainer { get; }

    IRule All(params IRule[] args);

    /// <summary>Creates a rule that tries the given rules in order, until one of them gives the entity a behaviour.</summary>
    IRule Any(params IRule[] args);

    /// <param name="args">Arguments for the behaviour's constructor. The container supplies all other arguments.</param>
    IRule NewRule<TBehavior>(params object[] args) where TBehavior : class, IEntityBehavior;

    IRule NewRuleClass<TRule>() where TRule : Rule;

    IRuleCondition Condition();
}

public sealed class RuleCreator(Container container) : IRuleCreator
{
    public Container DiContainer => container;

    public IRule All(params IRule[] args)
    {
        var rule = new Rule();
        Array.ForEach(args, rule.AddRule);
        return rule;
    }

    public IRule Any(params IRule[] args)
    {
        var rule = All(args);
        rule.IsAny();
        return rule;
    }

    public IRule NewRule<TBehavior>(params object[] args) where TBehavior : class, IEntityBehavior =>
        new Rule { BehaviorInfo = new BehaviorInfo<TBehavior>(args) };

    public IRule NewRuleClass<TRule>() where TRule : Rule => container.Create<TRule>(this);

    public IRuleCondition Condition() => new RuleCondition(container);
}
