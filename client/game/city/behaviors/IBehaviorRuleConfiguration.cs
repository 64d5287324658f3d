using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Modes;

namespace Tessary.Client.Game.City.Behaviors;

/// <summary>The rules of one kind of city. A returned list is valid only until the next call.</summary>
public interface IBehaviorRuleConfiguration
{
    /// <summary>What the entity shows.</summary>
    IReadOnlyList<IBehaviorInfo> GetEnterBehaviourInfos(CityEntityState state, CityActionState? mode, ICityEntity proxy);

    /// <summary>What a tap on it does.</summary>
    IReadOnlyList<IBehaviorInfo> GetClickBehaviourInfos(CityEntityState state, CityActionState? mode, ICityEntity proxy);
}
