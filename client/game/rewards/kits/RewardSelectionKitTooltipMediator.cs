/*
 * Fills the tooltip of a selection kit from its chapter and id. Initialize receives the services,
 * and Init then writes the kit's texts and rebuilds the reward rows, so Initialize must have run
 * first.
 */
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Inventory;
using Tessary.Client.Game.Rewards.Infos;
using Tessary.Client.Game.Rewards.Tooltips;

namespace Tessary.Client.Game.Rewards.Kits;

/// <summary>Lists the rewards in a selection kit. The player can choose one of them when opening the kit.</summary>
public sealed class RewardSelectionKitTooltipMediator : TooltipContentWithParamMediator<RewardSelectionKitParam>
{
    [Wired] private readonly Text itemNameText = null!, rarityText = null!, descriptionText = null!;
    [Wired] private readonly Template rewardTemplate = null!;
    [Wired] private readonly Node rewardsContainer = null!;

    /// <summary>
    /// These three are assigned in Initialize instead of being injected as fields.
    /// </summary>
    private IRewardSelectionKitDataProvider kits = null!;
    private ISettings settings = null!;
    private IBasicRewardInfoFactory rewardInfos = null!;

    public override void Init(RewardSelectionKitParam param)
    {
        // The texts depend on the kit's config, whereas the rewards below are looked up separately
        // by chapter and id.
        if (kits.GetConfig(param.Id) is { } kit)
        {
            itemNameText.Text = kit.Name;
            descriptionText.Text = kit.Description;
            if (settings.GetRarityDefinition(kit.Rarity) is { } rarity)
            {
                // The rarity's own name is translated first and then inserted into the translated
                // pattern.
                rarityText.Text = this._("RSK|%s Sorcery", this._(rarity.TranslationKey));
                rarityText.Color = rarity.FontColor;
            }
        }

        // Removes the rows of an earlier Init, which would otherwise stay above the new ones.
        rewardsContainer.RemoveAllChildren();
        foreach (var (index, reward) in kits.GetRewards(param.Chapter, param.Id).Index())
        {
            var row = rewardTemplate.Instantiate(rewardsContainer).Require<TooltipRewardInfoRowView>();
            row.Setup(rewardInfos.ConvertToRewardInfoOrGift(reward));
            // Rows 0, 2 and 4 get a background and rows 1 and 3 do not, so neighbouring rows are
            // easy to tell apart.
            row.SetBackgroundActive(index % 2 == 0);
        }
    }

    [Inject]
    private void Initialize(
        IRewardSelectionKitDataProvider provider, ISettings gameSettings, IMiniatureAmountBenefitRewardInfoFactory factory)
    {
        // The miniature factory is kept under its more general type, which is enough for
        // converting rewards.
        kits = provider;
        settings = gameSettings;
        rewardInfos = factory;
    }
}
