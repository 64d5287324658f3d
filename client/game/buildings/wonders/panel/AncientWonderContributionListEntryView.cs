/*
 * Fills one row from a contribution and the config of its wonder: level, name, images, the
 * player's points, the reward chest and the progress of the wonder. Setup can run again on the
 * same row with another contribution, so it replaces the click handlers instead of adding to them.
 * Both clicks go back to the caller's callbacks, which decide what happens.
 */
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Progress;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.City.Views;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Rewards.Tooltips;

namespace Tessary.Client.Game.Buildings.Wonders.Panel;

/// <summary>A row in the list of other players' wonders that the player has helped with.</summary>
public sealed class AncientWonderContributionListEntryView : Component
{
    [Wired] private readonly Image awImage = null!, runeShardImage = null!, chestImage = null!;
    [Wired] private readonly Text currentLevelText = null!, awNameText = null!, playerNameText = null!, kpInvestedText = null!;
    [Wired] private readonly ProgressBar kpProgressBar = null!;
    [Wired] private readonly ButtonComponent contributionButton = null!;
    [Wired] private readonly Button rowButton = null!;
    [Wired] private readonly RewardCollectionTooltip rewardCollectionTooltip = null!;

    [Inject] private readonly ICityEntityConfigsModelDataProvider configs = null!;
    [Inject] private readonly ICityEntityTemplateResolver pictures = null!;
    [Inject] private readonly IAncientWondersModelGetter wonders = null!;
    [Inject] private readonly IResourceSpriteResolver resourceSprites = null!;
    [Inject] private readonly IAncientWonderSpriteResolver sprites = null!;

    public void Setup(
        IAwContribution contribution, Action<IAwContribution> onClickContributionButton,
        Action<IAwContribution, Node> onClickContributionRow)
    {
        var config = configs.GetCityEntityConfigForEntityId(contribution.AncientWonderId);
        // The config can be null. The level and the name are then empty, because null is
        // interpolated as an empty string, and the two images below are not set.
        currentLevelText.Text = $"{config?.Level}";
        awNameText.Text = config?.Name ?? "";
        playerNameText.Text = contribution.Owner.Name ?? "";
        kpInvestedText.Text = $"{contribution.ContributedKPs}";
        if (config is not null)
        {
            awImage.Sprite = pictures.GetStaticImageForCityEntity(config);
            // Uses the shard type of the wonder's phase if there is one, and otherwise derives it
            // from the base name.
            runeShardImage.Sprite = resourceSprites.GetSpriteForResource(
                wonders.GetPhase(config.BaseEntityName)?.ShardResourceType
                ?? ResourceType.GetRuneShardResourceType(config.BaseEntityName));
        }

        // A contribution without a reward hides the chest, so the tooltip parameter is only needed
        // when a reward exists.
        chestImage.Node.SetActive(contribution.Reward is not null);
        chestImage.Sprite = sprites.GetContributionChest(contribution.Reward?.Icon);
        if (contribution.Reward is { } reward)
            rewardCollectionTooltip.SetParam(new RewardCollectionTooltip.Parameter(reward.Rewards, this._("AW|Help Reward")));
        contributionButton.OverwriteOnClickListener(() => onClickContributionButton(contribution));
        // Clears the old listeners first. With the += alone, a row that was set up twice would
        // call back for both contributions on one click.
        rowButton.RemoveAllListeners();
        rowButton.Clicked += () => onClickContributionRow(contribution, Node);
        // The bar shows all points invested in the wonder, while the text above shows the player's
        // share. With 300 of 1000 points invested, 40 of them by the player, the bar stands at 300
        // and the text says 40.
        kpProgressBar.MaxValue = contribution.RequiredKPs;
        kpProgressBar.Value = contribution.TotalInvestedKPs;
    }
}
