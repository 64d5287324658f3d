/*
 * Fills the gate tooltip from the technology passed to Init, combining the gate's requirement and
 * reward with the player's cleared provinces.
 */
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.City.Expansions;
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Research.Tree;

/// <summary>Shows how many of the required provinces are completed, and the reward for opening the gate.</summary>
public sealed class TechTreeGateTooltipContentMediator : TooltipContentWithParamMediator<ITechTreeTechnology>
{
    [Wired] private readonly Text count = null!;
    [Wired] private readonly Node clearedMark = null!;
    [Wired] private readonly ResourceContainerView rewards = null!;

    [Inject] private readonly IExpansionModelDataProvider expansions = null!;
    [Inject] private readonly IResourceInfoDataProvider resourceInfos = null!;

    public override void Init(ITechTreeTechnology technology)
    {
        base.Init(technology);
        // A technology without a gate leaves the texts and rewards untouched.
        if (technology.TechTreeTechnologyConfig.Gate is not { } gate)
            return;
        // A missing expansion config counts as 0 cleared provinces.
        var cleared = expansions.ProvinceExpansionConfig?.ClearedProvinces ?? 0;
        count.Text = $"{cleared.AsFormattedAmount()} / {gate.CompletedProvinces.AsFormattedAmount()}";
        // Reaching the exact number is enough: 5 of 5 shows the mark, 4 of 5 hides it.
        clearedMark.SetActive(cleared >= gate.CompletedProvinces);
        rewards.SetResourceInfos(resourceInfos.GetResourceInfoFromRewards([gate.Reward]));
    }
}
