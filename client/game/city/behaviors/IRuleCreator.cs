namespace Tessary.Client.Game.City.Behaviors;

/// <summary>The words in which rule sets are declared.</summary>
public interface IRuleCreator
{
    Container DiContainer { get; }

    IRule All(params IRule[] args);

    /// <summary>Only the first of the rules that applies counts.</summary>
    IRule Any(params IRule[] args);

    /// <param name="args">For the behaviour's constructor; the container supplies the rest.</param>
    IRule NewRule<TBehavior>(params object[] args) where TBehavior : class, IEntityBehavior;

    IRule NewRuleClass<TRule>() where TRule : Rule;

    IRuleCondition Condition();
}
