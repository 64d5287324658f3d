using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Shop.Window;

/// <summary>Lists the extra rewards of a product, with names and amounts.</summary>
public sealed class RewardListProductCard : AbstractProductCard
{
    [Wired] private readonly Template rowTemplate = null!;
    [Wired] private readonly Node rowsContainer = null!;

    [Inject] private readonly ResourceInfoFactory infos = null!;

    protected override void UpdateProductInformation(ICashShopBrixProduct product)
    {
        rowsContainer.RemoveAllChildren();
        foreach (var reward in product.Rewards)
        {
            if (infos.CreateResourceInfoFromReward(reward, default) is { } info)
                Container.Instantiate<CashShopResourceInfoSlot>(rowTemplate, rowsContainer).SetReward(reward, info);
        }
    }
}
