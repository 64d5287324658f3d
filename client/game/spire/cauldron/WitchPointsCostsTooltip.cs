using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Spire.Cauldron;

public sealed class WitchPointsCostsTooltip() : BaseTooltipWithParam<CauldronRecipe>(DialogConstants.WitchPointsCostsTooltip);
