using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Modes;

namespace Tessary.Client.Game.City.Behaviors;

/// <summary>A node in a tree of rules. The rules decide which behaviours an entity has.</summary>
public interface IRule
{
    IBehaviorInfo? BehaviorInfo { set; }

    IRule WithCondition(IRuleCondition value);

    void AddRule(IRule subRule);

    /// <summary>Makes the rule use only the first sub-rule that applies, or none if the rule has its own behaviour.</summary>
    void IsAny();

    /// <summary>Adds the entity's behaviours to <paramref name="result"/>. Returns false if there are none.</summary>
    bool Apply(CityEntityState state, CityActionState? mode, ICityEntity entity, List<IBehaviorInfo> result);
}

/// <summary>
/// If the condition holds, applies a behaviour and then the sub-rules. A subclass adds its sub-rules in the constructor.
/// </summary>
public class Rule : IRule
{
    private readonly List<IRule> subRules = [];
    private IRuleCondition? condition;
    private bool isAny;

    public IBehaviorInfo? BehaviorInfo { private get; set; }

    public IRule WithCondition(IRuleCondition value)
    {
        condition = value;
        return this;
    }

    public void AddRule(IRule subRule) => subRules.Add(subRule);

    public void IsAny() => isAny = true;

    public bool Apply(CityEntityState state, CityActionState? mode, ICityEntity entity, List<IBehaviorInfo> result)
    {
        if (condition?.IsValid(state, mode, entity) == false)
            return false;
        var applied = BehaviorInfo is not null;
        if (BehaviorInfo is not null)
            result.Add(BehaviorInfo);
        for (var i = 0; i < subRules.Count && !(applied && isAny); i++)
            applied |= subRules[i].Apply(state, mode, entity, result);
        return applied;
    }
}
