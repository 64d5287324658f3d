/*
 * Combines three value filters and a list of guards into one test that holds only if all of them
 * agree. The declaring methods change the condition and return it, so calls can be chained, and
 * IsValid then evaluates what they collected. Guards are created by the container when first asked
 * and are reused afterwards, so a condition can be declared before it has a container but not
 * asked about its guards.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Modes;

namespace Tessary.Client.Game.City.Behaviors;

/// <summary>
/// Decides whether a rule applies. <c>InModes</c> has no effect together with <c>ExceptModes</c>. The same is true for states
/// and types.
/// </summary>
public interface IRuleCondition
{
    /// <summary>
    /// Needed before IsValid reaches a guard, unless the constructor was given a container.
    /// </summary>
    void SetContainer(Container container);

    IRuleCondition InModes(params CityActionState[] args);

    IRuleCondition ExceptModes(params CityActionState[] args);

    IRuleCondition InStates(params CityEntityState[] args);

    IRuleCondition ExceptStates(params CityEntityState[] args);

    IRuleCondition WithTypes(params CityEntityType[] args);

    IRuleCondition ExceptTypes(params CityEntityType[] args);

    /// <param name="expectedValue">The answer that the guard must give for the condition to hold.</param>
    /// <param name="guardArgs">Arguments for the guard's constructor. The container supplies all other arguments.</param>
    IRuleCondition WithGuard<TGuard>(bool expectedValue = true, params object[] guardArgs) where TGuard : class, IBehaviorGuard;

    /// <summary>
    /// A null state, mode or entity type fails a filter that has only allowed values, but passes
    /// one that has excepted values.
    /// </summary>
    bool IsValid(CityEntityState? state, CityActionState? mode, ICityEntity? entity);

    /// <summary>Returns a copy. Extending the copy does not change the original condition.</summary>
    IRuleCondition Clone();
}

/// <inheritdoc cref="IRuleCondition"/>
public sealed class RuleCondition(Container? container = null) : IRuleCondition
{
    /// <summary>
    /// A default filter has two null arrays and lets everything through, so an undeclared dimension
    /// sets no limit.
    /// </summary>
    private Filter<CityActionState> modes;
    private Filter<CityEntityState> states;
    private Filter<CityEntityType> types;
    private GuardData[] guardDatas = [];

    public void SetContainer(Container value)
    {
        container = value;
        // Guards made by the previous container are dropped and will be created anew. The entries
        // are copied rather than cleared in place because a clone may share them and must keep its
        // own guards.
        guardDatas = Array.ConvertAll(guardDatas, guard => guard with { Instance = null });
    }

    public IRuleCondition InModes(params CityActionState[] args) => Allow(ref modes, args);

    public IRuleCondition ExceptModes(params CityActionState[] args) => Except(ref modes, args);

    public IRuleCondition InStates(params CityEntityState[] args) => Allow(ref states, args);

    public IRuleCondition ExceptStates(params CityEntityState[] args) => Except(ref states, args);

    public IRuleCondition WithTypes(params CityEntityType[] args) => Allow(ref types, args);

    public IRuleCondition ExceptTypes(params CityEntityType[] args) => Except(ref types, args);

    public IRuleCondition WithGuard<TGuard>(bool expectedValue = true, params object[] guardArgs)
        where TGuard : class, IBehaviorGuard
    {
        // Makes a new array, so a clone that still holds the old one does not gain this guard.
        guardDatas = [.. guardDatas, new GuardData(typeof(TGuard), expectedValue, guardArgs)];
        return this;
    }

    public bool IsValid(CityEntityState? state, CityActionState? mode, ICityEntity? entity)
    {
        // The filters come first, so no guard is created or asked for an entity that they already
        // reject.
        if (!modes.Passes(mode) || !states.Passes(state) || !types.Passes(entity?.Type))
            return false;
        foreach (var guard in guardDatas)
        {
            // Stops at the first guard with an unexpected answer; later guards are then not even
            // created.
            if ((guard.Instance ??= Create(guard)).IsApproving(entity) != guard.ExpectedValue)
                return false;
        }

        return true;
    }

    // A shallow copy is enough, because the methods above replace the arrays and never change them.
    public IRuleCondition Clone() => (RuleCondition)MemberwiseClone();

    private IBehaviorGuard Create(GuardData guard) =>
        (IBehaviorGuard?)container?.Create(guard.GuardType, guard.GuardArgs) ??
        throw new InvalidOperationException($"Give the condition a container before it asks {guard.GuardType.Name}.");

    private RuleCondition Allow<T>(ref Filter<T> filter, T[] values) where T : class
    {
        // Repeated calls add up: InStates(IDLE) followed by InStates(PRODUCING) allows both.
        filter = filter with { Allowed = [.. filter.Allowed ?? [], .. values] };
        return this;
    }

    private RuleCondition Except<T>(ref Filter<T> filter, T[] values) where T : class
    {
        filter = new Filter<T>(filter.Allowed ?? [], [.. filter.Excepted ?? [], .. values]);
        return this;
    }

    private readonly record struct Filter<T>(T[]? Allowed, T[]? Excepted) where T : class
    {
        /// <summary>
        /// With IDLE allowed and UPGRADING excepted, PRODUCING passes too, since only the excepted
        /// list is read. With IDLE allowed and nothing excepted, PRODUCING is not found and fails.
        /// An empty allowed list, unlike a null one, lets nothing through.
        /// </summary>
        public bool Passes(T? value) => Excepted is { Length: > 0 }
            ? Array.IndexOf(Excepted, value) < 0
            : Allowed is null || Array.IndexOf(Allowed, value) >= 0;
    }

    private sealed record GuardData(Type GuardType, bool ExpectedValue, object[] GuardArgs)
    {
        /// <summary>
        /// Filled on first use. It is the reason why this is a class and not a struct: the loop in
        /// IsValid must store the guard in the entry itself, not in a copy.
        /// </summary>
        public IBehaviorGuard? Instance { get; set; }
    }
}
