/*
 * Shows the cap and the countdown to the next knowledge point in a tooltip. Refresh reads both
 * values anew, once a second and after each change of resources.
 */
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Engine.Ui.Tooltips.Rows;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Research.Knowledge;

public sealed class KnowledgePointTimerInfoContentMediator : TooltipContentMediator
{
    [Wired] private readonly TooltipInfoRowView limit = null!, nextPoint = null!;

    [Inject] private readonly IKnowledgePointDataProvider knowledge = null!;
    [Inject] private readonly ResourcesUpdateSignal updated = null!;

    private DelayedCall? ticking;

    public override void Init()
    {
        Subscribe(updated, _ => Refresh());
        // Keeps a running tick if Init is called again, so that only one has to be removed in
        // OnDestroy.
        ticking ??= GameClock.OneSecondCall(Refresh);
        // Fills the rows at once, before the first tick.
        Refresh();
    }

    protected override void OnDestroy()
    {
        GameClock.RemoveDelayedCall(ticking);
        base.OnDestroy();
    }

    private void Refresh()
    {
        limit.SetValue(knowledge.GetKnowledgePointCap().AsFormattedAmount());
        // Cuts off fractions and negative values, so 0.9 and -2 both show as 0.
        nextPoint.SetValue(knowledge.IsMaximumReached
            ? this._("MOBILE_24|Maximum reached")
            : TimeFormatting.GetRunningTimeDisplay(Math.Max((int)knowledge.GetTimeUntilNextKnowledgePointInSeconds(), 0)));
    }
}
