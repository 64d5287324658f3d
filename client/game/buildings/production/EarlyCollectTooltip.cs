/*
 * Binds a tooltip that takes a city entity to the ManaTooltip dialog.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Buildings.Production;

public sealed class EarlyCollectTooltip() : BaseTooltipWithParam<ICityEntity>(DialogConstants.ManaTooltip);
