/*
 * Binds the spell dialog to the ISpell that the tooltip describes.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Model.Spells;

namespace Tessary.Client.Game.Hud.Tooltips;

public sealed class SpellTooltip() : BaseTooltipWithParam<ISpell>(DialogConstants.SpellTooltip);
