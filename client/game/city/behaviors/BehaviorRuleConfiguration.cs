/*
 * Keeps two rule trees, one for behaviours that start with a state and one for clicks. Subclasses
 * fill them in Configure through OnEnter and OnClick, and Evaluate collects the infos that apply.
 */
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Modes;

namespace Tessary.Client.Game.City.Behaviors;

/// <summary>Holds the rules for how the buildings in a city look and react to clicks.</summary>
public abstract class BehaviorRuleConfiguration(IRuleCreator ruleCreator) : IBehaviorRuleConfiguration
{
    /// <summary>
    /// Reused by both queries, so a returned list is valid only until the next call. BehaviorCache
    /// finishes with it inside UpdateInfos; a caller that keeps it longer must copy it.
    /// </summary>
    private readonly List<IBehaviorInfo> tmpResult = [];
    private readonly Rule enterRules = new(), clickRules = new();

    public IRuleCreator Create => ruleCreator;

    public IReadOnlyList<IBehaviorInfo> GetEnterBehaviourInfos(CityEntityState state, CityActionState? mode, ICityEntity proxy) =>
        Evaluate(enterRules, state, mode, proxy);

    public IReadOnlyList<IBehaviorInfo> GetClickBehaviourInfos(CityEntityState state, CityActionState? mode, ICityEntity proxy) =>
        Evaluate(clickRules, state, mode, proxy);

    public void OnEnter(IRule rule) => enterRules.AddRule(rule);

    public void OnClick(IRule rule) => clickRules.AddRule(rule);

    protected abstract void Configure();

    /// <summary>
    /// Runs on injection, after the constructors, so Configure can use the subclass's fields.
    /// </summary>
    [Inject]
    private void Initialize() => Configure();

    private List<IBehaviorInfo> Evaluate(Rule root, CityEntityState state, CityActionState? mode, ICityEntity entity)
    {
        tmpResult.Clear();
        root.Apply(state, mode, entity, tmpResult);
        return tmpResult;
    }
}
