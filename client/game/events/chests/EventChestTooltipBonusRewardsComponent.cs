/*
 * Fills the section of a chest tooltip that lists bonus rewards. Setup hides the whole section
 * when the list is empty; otherwise it walks the list once and opens a new row whenever the
 * current one is full. Rows are only added, so a second call would append to the first.
 */
using Tessary.Client.Game.Hud.Tooltips;
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Events.Chests;

/// <summary>Shows the extra rewards that active effects add to a chest.</summary>
public sealed class EventChestTooltipBonusRewardsComponent : Component
{
    [Wired] private readonly Template rowTemplate = null!;
    [Wired] private readonly Node rewardContainer = null!;

    [Inject] private readonly Container container = null!;

    public void Setup(IReadOnlyList<IResourceInfo> resourceInfos)
    {
        Node.SetActive(resourceInfos.Count > 0);
        DividedTooltipInfoRow? row = null;
        var rowCount = 0;
        foreach (var info in resourceInfos)
        {
            if (row is null || row.IsFull)
            {
                row = container.Instantiate<DividedTooltipInfoRow>(rowTemplate, rewardContainer);
                // The count goes up before the test, so rows 1, 3 and 5 get true and rows 2 and 4
                // false.
                row.SetBackground(++rowCount % 2 == 1);
            }

            row.AddInfoElement(info);
        }
    }
}
