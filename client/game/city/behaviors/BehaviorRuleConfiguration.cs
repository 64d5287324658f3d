using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Modes;

namespace Tessary.Client.Game.City.Behaviors;

/// <summary>
/// The rules that give the buildings in one kind of city their behaviours. All rules whose conditions hold are applied.
/// </summary>
public abstract class BehaviorRuleConfiguration(IRuleCreator ruleCreator) : IBehaviorRuleConfiguration
{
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

    [Inject]
    private void Initialize() => Configure();

    private List<IBehaviorInfo> Evaluate(Rule root, CityEntityState state, CityActionState? mode, ICityEntity entity)
    {
        tmpResult.Clear();
        root.Apply(state, mode, entity, tmpResult);
        return tmpResult;
    }
}
