namespace Tessary.Client.Game.City.Behaviors;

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
