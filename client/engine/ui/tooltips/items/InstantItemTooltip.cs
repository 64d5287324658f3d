/*
 * Takes an IItemConfig, and uses the EventDailyPriceInstantsTooltip constant despite its different
 * name.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Inventory;

namespace Tessary.Client.Engine.Ui.Tooltips.Items;

public sealed class InstantItemTooltip() : BaseTooltipWithParam<IItemConfig>(DialogConstants.EventDailyPriceInstantsTooltip);
