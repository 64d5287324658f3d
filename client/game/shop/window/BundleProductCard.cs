/*
 * Fills a shop card from one product. The base class calls UpdateProductInformation at the end of
 * UpdateData, once the price and the background are set. The method switches the optional parts on
 * or off, so a card that is filled again does not keep the badges of its last product.
 * UpdateRewards then chooses between a single reward with text, picture and tooltip, and the view
 * for several rewards with a button for the back.
 */
using Tessary.Client.Game.Resources.Infos;
using Tessary.Client.Game.Rewards.Tooltips;

namespace Tessary.Client.Game.Shop.Window;

/// <summary>Shows a product with its diamonds, its bonus or discount, and its extra rewards.</summary>
public sealed class BundleProductCard : AbstractProductCard
{
    [Wired]
    private readonly Text amount = null!, oldAmount = null!, bonusPercentage = null!, benefitPercentage = null!,
        potentialAmount = null!, extraRewardText = null!;
    [Wired]
    private readonly Node bonusContainer = null!, volumeDiscount = null!, mostPopular = null!, bestValue = null!,
        singleExtraReward = null!, multipleExtraRewards = null!, backCardButton = null!;
    [Wired] private readonly Image productImage = null!, extraRewardImage = null!, bundleImage = null!;
    [Wired] private readonly RewardTooltip rewardTooltip = null!;

    [Inject] private readonly ResourceInfoFactory infos = null!;

    protected override void UpdateProductInformation(ICashShopBrixProduct product)
    {
        var hasBonus = product.HasBonus;
        var hasRewards = product.HasRewards();
        // 1000 diamonds with 200 bonus diamonds show 1200 here and 1000 as the old amount.
        amount.Text = (product.PremiumAmount + product.BonusDiamonds).ToString();
        oldAmount.Text = product.PremiumAmount.ToString();
        bonusContainer.SetActive(hasBonus);
        bonusPercentage.Text = $"+{product.BonusPercentage}%";
        // A bonus takes precedence, so the two kinds of advantage do not appear together. A
        // benefit below 1 percent stays hidden.
        volumeDiscount.SetActive(!hasBonus && product is { BenefitPercentage: >= 1, DiamondsWithoutPriceBenefit: > 0 });
        benefitPercentage.Text = $"+{product.BenefitPercentage}%";
        potentialAmount.Text = product.DiamondsWithoutPriceBenefit.ToString();
        // Both badges give way to extra rewards.
        mostPopular.SetActive(product.IsMostPopular && !hasRewards);
        bestValue.SetActive(product.IsBestValue && !hasRewards);
        productImage.Sprite = Images.GetSpriteForProduct(product);
        UpdateRewards(product);
    }

    private void UpdateRewards(ICashShopBrixProduct product)
    {
        var rewards = infos.CreateResourceInfoFromRewards(product.Rewards, default);
        // A lone reward is still shown as a bundle if the product has a bundle picture configured.
        var isSingle = rewards.Count == 1 && !Images.HasBundleSpriteConfiguration(product);
        singleExtraReward.SetActive(isSingle);
        multipleExtraRewards.SetActive(rewards.Count > 0 && !isSingle);
        backCardButton.SetActive(rewards.Count > 0 && !isSingle);
        bundleImage.Sprite = Images.GetBundleSprite(product);
        if (!isSingle || rewards is not [{ } single])
            return;
        extraRewardText.Text = $"+{single.InfoText}";
        extraRewardImage.Sprite = single.Sprite;
        rewardTooltip.SetReward(product.Rewards[0]);
    }
}
