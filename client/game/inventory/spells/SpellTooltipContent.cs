using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Engine.Ui.Tooltips.Rows;
using Tessary.Client.Game.Buildings.Effects;

namespace Tessary.Client.Game.Inventory.Spells;

public sealed class SpellTooltip() : BaseTooltipWithParam<ISpell>(DialogConstants.SpellTooltip);

public sealed class SpellTooltipContent : TooltipContentWithParamMediator<ISpell>
{
    [Wired] private readonly Text title = null!, description = null!;
    [Wired] private readonly Node effectDetails = null!;
    [Wired] private readonly TooltipInfoRowView effect = null!, duration = null!;

    [Inject] private readonly IEffectsModelDataProvider effects = null!;

    public override void Init(ISpell spell)
    {
        title.Text = spell.Name;
        description.Text = spell.Description;
        effectDetails.SetActive(effects.HasEffectDetails(spell));
        if (!effectDetails.ActiveSelf)
            return;
        effect.SetInfoRow(new(spell.EffectDescription, null, effects.GetFormattedEffectValue(spell)));
        duration.SetValue(effects.GetFormattedEffectDuration(spell));
    }
}
