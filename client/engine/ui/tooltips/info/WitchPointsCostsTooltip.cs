/*
 * Connects the dialog constant for Witch Points costs with a CauldronRecipe as parameter.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Spire.Cauldron;

namespace Tessary.Client.Engine.Ui.Tooltips.Info;

public sealed class WitchPointsCostsTooltip() : BaseTooltipWithParam<CauldronRecipe>(DialogConstants.WitchPointsCostsTooltip);
