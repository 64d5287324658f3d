/*
 * Binds the tooltip's dialog constant to an item config as its parameter.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Inventory.Items;

public sealed class InstantItemTooltip() : BaseTooltipWithParam<IItemConfig>(DialogConstants.EventDailyPriceInstantsTooltip);
