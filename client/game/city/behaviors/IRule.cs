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
