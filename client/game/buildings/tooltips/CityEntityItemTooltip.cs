/*
 * Ties the CityEntityItemTooltip dialog to a building config as its parameter.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Buildings.Configs;

namespace Tessary.Client.Game.Buildings.Tooltips;

public sealed class CityEntityItemTooltip() : BaseTooltipWithParam<ICityEntityConfig>(DialogConstants.CityEntityItemTooltip);
