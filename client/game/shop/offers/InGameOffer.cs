using Tessary.Client.Core.Api.Records;
using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Shop.Offers;

public sealed class InGameOffer(InGameOfferVO vo, IReward reward) : IInGameOffer
{
    public int Id => vo.id;
    public IReward Reward => reward;
    public int FullPrice => vo.fullPrice;
    public bool IsLimited => vo.isLimited;
    public bool CanPurchase => vo.canPurchase;
    public int DiscountPercentage => vo.discountPercentage;
    public int DiscountedPrice => vo.discountedPrice;
    public int PurchaseLimit => vo.purchaseLimit;
    public int PurchaseCount => vo.purchaseCount;
}
