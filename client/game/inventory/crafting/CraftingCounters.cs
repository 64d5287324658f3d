/*
 * Keeps two resource counters in step with the resource model. Both paths run through Show, which
 * reads the current amounts and hands each to a callback: at start the callback writes the number
 * at once, and after a ResourcesUpdateSignal it calls Set instead. The signal's argument is
 * ignored, so the model must already hold the new amounts when the signal fires.
 */
using Tessary.Client.Engine.Ui.Texts;
using Tessary.Client.Engine.Ui.Tooltips.Info;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Inventory.Crafting;

/// <summary>Shows how many spell fragments and combining catalysts the player has. Both are used for crafting.</summary>
public sealed class CraftingCounters : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly AnimatedNumber spellFragments = null!, combiningCatalysts = null!;
    [Wired] private readonly DescriptionTooltip spellFragmentTooltip = null!, catalystTooltip = null!;

    [Inject] private readonly IResourceModelDataProvider resources = null!;

    protected override void OnStart()
    {
        Show((counter, amount) => counter.SetImmediately(amount));
        spellFragmentTooltip.SetParam(new DescriptionTooltipParameter(
            this._("Spell fragments"),
            this._("CRAFTING|Produce Spell fragments in your spells inventory by disenchanting spells you don't want to keep.")));
        catalystTooltip.SetParam(new DescriptionTooltipParameter(
            this._("SPELLS|Combining Catalyst"),
            this._("CRAFTING|Produce combining catalysts in your Magic Academy like all other enchantments.")));
    }

    [Inject]
    private void Initialize(ResourcesUpdateSignal resourcesUpdated) =>
        Subscribe(resourcesUpdated, _ => Show((counter, amount) => counter.Set(amount)));

    /// <summary>
    /// The callback decides only how a number is applied. Which resource belongs to which counter
    /// is fixed here, so the two callers cannot differ.
    /// </summary>
    private void Show(Action<AnimatedNumber, int> show)
    {
        show(spellFragments, resources.GetResourceByType(ResourceType.SPELL_FRAGMENT));
        show(combiningCatalysts, resources.GetResourceByType(ResourceType.COMBINING_CATALYST_CURRENCY));
    }
}
