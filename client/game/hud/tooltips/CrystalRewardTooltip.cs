/*
 * Binds the crystal reward dialog to the spire crystal config that it displays.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Spire;

namespace Tessary.Client.Game.Hud.Tooltips;

public sealed class CrystalRewardTooltip() : BaseTooltipWithParam<ISpireCrystalConfig>(DialogConstants.CrystalRewardTooltip);
