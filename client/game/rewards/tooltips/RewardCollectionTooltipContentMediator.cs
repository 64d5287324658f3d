/*
 * Fills the reward collection tooltip: Init sets the title and adds one row per reward to the rows
 * node, coloured by the reward's rarity.
 */
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Hud.Tooltips;
using Tessary.Client.Game.Inventory;
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Rewards.Tooltips;

public sealed class RewardCollectionTooltipContentMediator : TooltipContentWithParamMediator<RewardCollectionTooltip.Parameter>
{
    [Wired] private readonly Text title = null!;
    [Wired] private readonly Template singleLineRow = null!;
    [Wired] private readonly Node rows = null!;

    [Inject] private readonly IResourceInfoFactory infos = null!;
    [Inject] private readonly ISettings settings = null!;

    public override void Init(RewardCollectionTooltip.Parameter parameter)
    {
        title.Text = parameter.Title;
        foreach (var reward in parameter.Rewards)
        {
            // A rarity without a definition gets black text.
            var color = settings.GetRarityDefinition(reward.RewardRarity())?.FontColor ?? Color.Black;
            // Rewards without resource info are skipped before a row is made, so they don't break
            // the alternating backgrounds.
            if (infos.CreateResourceInfoFromReward(reward, color) is not { } info)
                continue;
            var row = Container.Instantiate<DividedTooltipInfoRow>(singleLineRow, rows);
            // The new row is already counted here, so in a node that starts empty, rows 1, 3 and 5
            // get the background.
            row.SetBackground(rows.Children.Count % 2 == 1);
            row.AddInfoElement(info);
        }
    }
}
