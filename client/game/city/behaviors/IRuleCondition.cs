using Tessary.Client.Game.City.Modes;

namespace Tessary.Client.Game.City.Behaviors;

/// <summary>
/// Filters by mode, state, type and guards, in that order. Declarations add up and return the condition itself. Once values
/// are excepted in a dimension, the allowed ones of that dimension no longer count.
/// </summary>
public interface IRuleCondition
{
    /// <summary>The container that makes the guards.</summary>
    void SetContainer(Container container);

    IRuleCondition InModes(params CityActionState[] args);

    IRuleCondition ExceptModes(params CityActionState[] args);

    IRuleCondition InStates(params CityEntityState[] args);

    IRuleCondition ExceptStates(params CityEntityState[] args);

    IRuleCondition WithTypes(params CityEntityType[] args);

    IRuleCondition ExceptTypes(params CityEntityType[] args);

    /// <param name="expectedValue">The answer that lets an entity pass.</param>
    /// <param name="guardArgs">For the guard's constructor; the container supplies the rest.</param>
    IRuleCondition WithGuard<TGuard>(bool expectedValue = true, params object[] guardArgs) where TGuard : class, IBehaviorGuard;

    bool IsValid(CityEntityState? state, CityActionState? mode, ICityEntity? entity);

    /// <summary>A copy that can be extended without changing this one.</summary>
    IRuleCondition Clone();
}
