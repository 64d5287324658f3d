/*
 * Fills a reward tooltip: the normal resource goes into a slot that is already wired, and each
 * bonus resource gets a slot of its own, created from a template.
 */
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Tooltips;

namespace Tessary.Client.Game.Quests;

public readonly record struct QuestRewardBonusResourceTooltipParams(
    Resource NormalResource, IReadOnlyList<Resource> BonusResources);

public sealed class QuestRewardBonusResourceTooltipMediator
    : TooltipContentWithParamMediator<QuestRewardBonusResourceTooltipParams>
{
    [Wired] private readonly ResourceTooltipSlotView slotView = null!;
    [Wired] private readonly Template bonusTemplate = null!;
    [Wired] private readonly Node bonusParent = null!;

    public override void Init(QuestRewardBonusResourceTooltipParams reward)
    {
        slotView.Setup(reward.NormalResource);
        // Slots appear in list order, and an empty list adds none. Slots are only added here, so
        // the parent is expected to start without bonus slots.
        foreach (var bonus in reward.BonusResources)
            Container.Instantiate<ResourceTooltipSlotView>(bonusTemplate, bonusParent).Setup(bonus);
    }
}
