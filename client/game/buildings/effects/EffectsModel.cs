/*
 * Holds the player's active effects, indexed by owner, name and type, plus a list of those that
 * can run out. UpdateEffects rebuilds all of these together and then fires the updated signal.
 * SubtractTime works on the timed list alone, fires a signal for each expired effect and requests
 * fresh effects from the server.
 */
using System.Globalization;

namespace Tessary.Client.Game.Buildings.Effects;

public interface IEffectsModelGetters
{
    IReadOnlyDictionary<string, IEffect>? GetEffectsByOwner(int cityEntityId);
    List<IEffect> GetAllEffectsOnTarget(EffectActionName actionName, string? target, int? optionId);
    IReadOnlyList<IEffect> GetAllEffectsOfType(string type);
}

public interface IEffectsModelSetters
{
    /// <summary>Counts down the remaining times. When an effect has no time left, the next call lets it expire.</summary>
    void SubtractTime(int timeStep);

    void UpdateEffects(List<IEffect> effects);
}

public sealed class EffectsModel(
    EffectsModelUpdatedSignal.Trigger updated, EffectExpiredSignal.Trigger expired, RefreshEffectsCommand refresh)
    : InvalidatableModel, IEffectsModelSetters, IEffectsModelGetters
{
    private readonly Dictionary<int, Dictionary<string, IEffect>> effectsByOwnerId = [];
    private readonly Dictionary<string, List<IEffect>> effectsByName = [], effectsByType = [];
    /// <summary>
    /// Holds the same instances as the dictionaries, so a countdown here is visible through every
    /// lookup.
    /// </summary>
    private readonly List<IEffect> timeLimitedEffects = [];

    public IReadOnlyDictionary<string, IEffect>? GetEffectsByOwner(int cityEntityId) =>
        effectsByOwnerId.GetValueOrDefault(cityEntityId);

    /// <summary>
    /// Without a target, all effects of that name match and optionId is ignored. FindAll creates a
    /// new list, so callers can change the result without damaging the index.
    /// </summary>
    public List<IEffect> GetAllEffectsOnTarget(EffectActionName actionName, string? target, int? optionId) => effectsByName
        .GetValueOrDefault(actionName.Name)?.FindAll(effect => target is null || effect.Config.HasTarget(target, optionId)) ?? [];

    public IReadOnlyList<IEffect> GetAllEffectsOfType(string type) => effectsByType.GetValueOrDefault(type) ?? [];

    public void UpdateEffects(List<IEffect> effects)
    {
        Invalidate();
        foreach (var effect in effects)
        {
            // The owner id must be a number to count as a building. If a building has two effects
            // with the same action, TryAdd keeps the first here, while the lists by name and type
            // hold both.
            if (int.TryParse(effect.OwnerId, CultureInfo.InvariantCulture, out var owner))
                effectsByOwnerId.GetOrCreate(owner).TryAdd(effect.Config.Action, effect);
            else
                // Not a warning, because the effects of spells and potions belong to no building.
                Log.Info("Effect has no ConfigName");
            effectsByName.GetOrCreate(effect.Name).Add(effect);
            if (effect.Type is { } type)
                effectsByType.GetOrCreate(type).Add(effect);
            // Effects that arrive without time left are not tracked, so they never fire the
            // expired signal.
            if (effect.RemainingTime > 0)
                timeLimitedEffects.Add(effect);
        }

        // Fired last, so that listeners find all indexes complete.
        updated.Fire();
    }

    public void SubtractTime(int timeStep)
    {
        var hasAnyExpired = false;
        // The index advances only when nothing is removed, because RemoveAt moves the next effect
        // into the current place.
        for (var index = 0; index < timeLimitedEffects.Count;)
        {
            var effect = timeLimitedEffects[index];
            if (effect.RemainingTime > 0)
            {
                // May go below zero: 2 seconds left minus a step of 5 gives -3, and the effect
                // expires on the next call.
                effect.RemainingTime -= timeStep;
                index++;
                continue;
            }

            timeLimitedEffects.RemoveAt(index);
            hasAnyExpired = true;
            expired.Fire(effect);
        }

        // One request per call is enough, however many effects expired.
        if (hasAnyExpired)
            refresh.Execute();
    }

    public override void Invalidate()
    {
        effectsByOwnerId.Clear();
        effectsByName.Clear();
        effectsByType.Clear();
        timeLimitedEffects.Clear();
    }
}
