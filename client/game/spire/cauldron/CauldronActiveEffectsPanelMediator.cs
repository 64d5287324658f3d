/*
 * Keeps the list of active effects in step with the model. It is built on start and again at each
 * EffectsModelUpdatedSignal, reusing existing entries.
 */
using Tessary.Client.Game.Buildings.Effects;
using static Tessary.Client.Game.Spire.Cauldron.CauldronConstants.Effects;

namespace Tessary.Client.Game.Spire.Cauldron;

/// <summary>Lists the potion effects that are active in the city. Effects with more time left come first.</summary>
public sealed class CauldronActiveEffectsPanelMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly Template entryTemplate = null!;
    [Wired] private readonly Node effectsContainer = null!, panel = null!;

    [Inject] private readonly ICauldronDataProvider cauldron = null!;

    protected override void OnStart() => SetupActiveEffects();

    [Inject]
    private void Initialize(EffectsModelUpdatedSignal effectsUpdated) => Subscribe(effectsUpdated, SetupActiveEffects);

    private void SetupActiveEffects()
    {
        // Sorting comes before the limit, so the effects with the least time left are the ones
        // dropped.
        var effects = cauldron.GetActiveCauldronEffects()
            .OrderByDescending(effect => effect.RemainingTime).Take(MAX_AMOUNT_OF_DISPLAYED_EFFECTS).ToList();
        panel.SetActive(effects.Count > 0);
        // The removal must be immediate, because the loop ends only when the child count falls.
        // With 3 entries and 1 effect, the last two go.
        while (effectsContainer.Children.Count > effects.Count)
            effectsContainer.Children[^1].DestroyNow();
        foreach (var (index, effect) in effects.Index())
        {
            // Surplus entries are gone by now, so only missing ones are created.
            var entry = index < effectsContainer.Children.Count
                ? effectsContainer.Children[index].Require<CauldronActiveEffectView>()
                : Container.Instantiate<CauldronActiveEffectView>(entryTemplate, effectsContainer);
            entry.SetEffect(effect);
        }
    }
}
