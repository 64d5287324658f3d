/*
 * Opens the CityEntityItemTooltip dialog and passes an ICityEntityConfig to its content.
 */
using Tessary.Client.Engine.Ui.Dialogs;

namespace Tessary.Client.Engine.Ui.Tooltips.Buildings;

public sealed class CityEntityItemTooltip() : BaseTooltipWithParam<ICityEntityConfig>(DialogConstants.CityEntityItemTooltip);
