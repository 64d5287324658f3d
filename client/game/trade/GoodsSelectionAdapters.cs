/*
 * Decides which goods a selection row offers and in which state. The factory picks an adapter by
 * the row's type and binds it to the row and the data providers; after that, Apply can fill the
 * row. Apply holds the common steps, and the subclasses vary them by naming the resource set and
 * overriding whether the row is shown, which goods are tradable and which are usable.
 */
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Infos;
using Tessary.Client.Game.Social.Players;
using Tessary.Client.Game.Trade.Merchants;

namespace Tessary.Client.Game.Trade;

public interface IGoodsSelectionAdapterFactory
{
    AbstractSelectionAdapterForGoods Create(GoodsSelectionRowView row);
}

public sealed class GoodsSelectionAdapterFactory(
    ITradeModelDataProvider trades, IGoodsInfoDataProvider goods, IResourceModelDataProvider resources,
    IOwnPlayerModelDataProvider ownPlayer, IMerchantsTradeViewModelDataProvider merchant) : IGoodsSelectionAdapterFactory
{
    public AbstractSelectionAdapterForGoods Create(GoodsSelectionRowView row)
    {
        // Any row type not listed gets the adapter for standard goods, so a new type needs its own
        // case here.
        AbstractSelectionAdapterForGoods adapter = row.RowType switch
        {
            GoodsSelectionRowType.SENTIENT => new SelectionAdapterSentientGoods(trades),
            GoodsSelectionRowType.ASCENDED => new SelectionAdapterAscendedGoods(trades),
            GoodsSelectionRowType.ASCENDED_MERCHANT => new SelectionAdapterAscendedGoodsForMerchantOffer(trades, merchant),
            _ => new SelectionAdapterStandardGoods(),
        };
        // Apply uses what is bound here, so an adapter must not be handed out before this call.
        adapter.Bind(row, goods, resources, ownPlayer);
        return adapter;
    }
}

/// <summary>Fills a row with the goods of one tier. Goods can only be traded for goods of the same tier.</summary>
public abstract class AbstractSelectionAdapterForGoods
{
    private GoodsSelectionRowView row = null!;
    private IResourceModelDataProvider resources = null!;
    private IOwnPlayerModelDataProvider ownPlayer = null!;

    protected IGoodsInfoDataProvider Goods { get; private set; } = null!;

    protected abstract ResourceSetId SetID { get; }

    /// <summary>
    /// Can be called repeatedly, for example with another good on the other side, because a shown
    /// row is cleared before it is filled.
    /// </summary>
    public void Apply(ResourceType? otherGood, Action<IGoodsInfo> onClick)
    {
        var isShown = CanDisplayGood();
        row.Node.SetActive(isShown);
        if (!isShown)
            return;
        row.ClearRow();
        // A good from another set leaves only the info text. Without a chosen good, the row is
        // filled normally.
        if (otherGood is not null && !resources.IsResourceInResourceSet(otherGood, SetID))
        {
            row.ShowInfoText(true);
            return;
        }

        var tradable = GetTradableGoods();
        foreach (var good in tradable)
        {
            // A good that is tradable but not usable stays visible, without the callback.
            if (IsUsable(good))
                row.AddGoodsButton(good, onClick);
            else
                row.AddUnavailableGoodsButton(good);
        }

        // Fills the row up with one locked button for each good of the set that is not tradable
        // yet. With 3 goods in the set and 2 tradable, it adds 1.
        for (var i = tradable.Count; i < Goods.GetGoodsInfosForResourceSet(SetID).Count; i++)
            row.AddLockedGoodsButton();
    }

    internal void Bind(
        GoodsSelectionRowView view, IGoodsInfoDataProvider goods, IResourceModelDataProvider resourceModel,
        IOwnPlayerModelDataProvider player)
    {
        row = view;
        Goods = goods;
        resources = resourceModel;
        ownPlayer = player;
    }

    protected virtual bool CanDisplayGood() => ownPlayer.HasUnlockedResourcesSetID(SetID);

    /// <summary>
    /// By default the whole set is tradable, so no locked buttons appear.
    /// </summary>
    protected virtual List<IGoodsInfo> GetTradableGoods() => Goods.GetGoodsInfosForResourceSet(SetID);

    protected virtual bool IsUsable(IGoodsInfo good) => true;
}

public sealed class SelectionAdapterStandardGoods : AbstractSelectionAdapterForGoods
{
    protected override ResourceSetId SetID => ResourceSetId.BASIC_GOODS;
}

public sealed class SelectionAdapterSentientGoods(ITradeModelDataProvider trades) : AbstractSelectionAdapterForGoods
{
    protected override ResourceSetId SetID => ResourceSetId.SENTIENT_GOODS;

    /// <summary>
    /// Needs both the ability to trade these goods and the unlocked set.
    /// </summary>
    protected override bool CanDisplayGood() => trades.IsPlayerAbleToTradeSentientGoods() && base.CanDisplayGood();

    protected override List<IGoodsInfo> GetTradableGoods() => trades.GetTradableSentientGoods();
}

public class SelectionAdapterAscendedGoods(ITradeModelDataProvider trades) : AbstractSelectionAdapterForGoods
{
    protected override ResourceSetId SetID => ResourceSetId.ASCENDED_GOODS;

    protected override List<IGoodsInfo> GetTradableGoods() => trades.GetTradableAscendedGoods();
}

public sealed class SelectionAdapterAscendedGoodsForMerchantOffer(
    ITradeModelDataProvider trades, IMerchantsTradeViewModelDataProvider merchant) : SelectionAdapterAscendedGoods(trades)
{
    /// <summary>
    /// Compares the player's amount with that of the selected trade: for 50, a stock of 50 is
    /// enough and 49 is not. With nothing selected, the comparison with null is false, so every
    /// good is unavailable.
    /// </summary>
    protected override bool IsUsable(IGoodsInfo good) => good.GetAmount() >= merchant.SelectedMetaData?.TradeAmount;
}
