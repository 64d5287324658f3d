using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Inventory.Spells;

public sealed class SpellTooltip() : BaseTooltipWithParam<ISpell>(DialogConstants.SpellTooltip);
