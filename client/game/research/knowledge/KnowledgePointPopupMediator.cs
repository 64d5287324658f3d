/*
 * Refreshes both texts once a second, so that the countdown runs, and also as soon as the stock of
 * knowledge points changes. The tick starts in OnStart and has to be removed in OnDestroy.
 */
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Research.Knowledge;

/// <summary>Shows the maximum number of knowledge points, and the time until the player gets the next one.</summary>
public sealed class KnowledgePointPopupMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly Text kpLimit = null!, nextKpin = null!;

    [Inject] private readonly ResourcesUpdateSignal resourceSignal = null!;
    [Inject] private readonly IKnowledgePointDataProvider knowledgeProvider = null!;

    private DelayedCall? updateTick;

    protected override void OnStart()
    {
        Subscribe(resourceSignal, OnResourceUpdate);
        // The immediate call fills the texts at once instead of a second later.
        updateTick = GameClock.OneSecondCall(UpdateTexts, executeImmediate: true);
    }

    protected override void OnDestroy()
    {
        // Otherwise the clock would go on calling UpdateTexts for a destroyed popup.
        GameClock.RemoveDelayedCall(updateTick);
        base.OnDestroy();
    }

    private void OnResourceUpdate(List<ResourceType> changed)
    {
        if (changed.Contains(ResourceType.KNOWLEDGE_POINTS))
            UpdateTexts();
    }

    private void UpdateTexts()
    {
        kpLimit.Text = knowledgeProvider.GetKnowledgePointCap().AsFormattedAmount();
        // The countdown means nothing at the maximum, so a text replaces it. An overdue point
        // shows as 0 instead of a negative time.
        nextKpin.Text = knowledgeProvider.IsMaximumReached
            ? this._("MOBILE_24|Maximum reached")
            : TimeFormatting.GetRunningTimeDisplay(Math.Max(0, (int)knowledgeProvider.GetTimeUntilNextKnowledgePointInSeconds()));
    }
}
