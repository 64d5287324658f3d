/*
 * Binds the crystal tooltip to its dialog constant, with the crystal's config as parameter.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Spire;

public sealed class CrystalRewardTooltip() : BaseTooltipWithParam<ISpireCrystalConfig>(DialogConstants.CrystalRewardTooltip);
