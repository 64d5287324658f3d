/*
 * Fills the set bonus tooltip by handing the bonuses and the adjacency count to a SetBonusView,
 * whose help button it then switches off.
 */
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Buildings.Sets;

namespace Tessary.Client.Game.Buildings.Tooltips;

public sealed class MultipleProductionSetBonusTooltipMediator
    : TooltipContentWithParamMediator<MultipleProductionSetBonusTooltipParam>
{
    [Wired] private readonly SetBonusView setBonusView = null!;

    public override void Init(MultipleProductionSetBonusTooltipParam param)
    {
        setBonusView.Setup(param.Bonuses, param.AdjacencyCount);
        setBonusView.ShowHelpButton(false);
    }
}
