using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Modes;

namespace Tessary.Client.Game.City.Behaviors;

/// <summary>A node of the tree that says which behaviours an entity has.</summary>
public interface IRule
{
    IBehaviorInfo? BehaviorInfo { set; }

    IRule WithCondition(IRuleCondition value);

    void AddRule(IRule subRule);

    /// <summary>Makes the rule stop at the first thing that applies: its own behaviour, or a sub-rule.</summary>
    void IsAny();

    /// <summary>Appends what applies, depth first, and says whether anything did.</summary>
    bool Apply(CityEntityState state, CityActionState? mode, ICityEntity entity, List<IBehaviorInfo> result);
}

/// <summary>A subclass packages the rules of one kind of building, which it adds in its constructor.</summary>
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
