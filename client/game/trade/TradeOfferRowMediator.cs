using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Hud.Tooltips;
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Trade;

/// <summary>An offer of another player.</summary>
public sealed class TradeOfferRowMediator : Component
{
    [Wired] private readonly ResourceSlotView offer = null!, demand = null!;
    [Wired] private readonly Image portrait = null!;
    [Wired] private readonly Text playerName = null!, offerStock = null!, demandStock = null!;
    [Wired] private readonly OfferRatingView rating = null!;
    [Wired] private readonly ButtonComponent acceptButton = null!;
    [Wired] private readonly Node extraInfo = null!, exclamationMark = null!, merchantTrade = null!;
    [Wired] private readonly BaseTooltipWithParam tooltip = null!;

    public void UpdateRowData(
        IResourceInfo offerInfo, IResourceInfo demandInfo, string? player, int stars, bool needsExtraFee, bool isNewMerchantTrade,
        Action onClick, bool canAccept, Sprite? portraitSprite)
    {
        offer.SetResourceInfo(offerInfo);
        demand.SetResourceInfo(demandInfo);
        playerName.Text = player ?? "";
        portrait.Sprite = portraitSprite;
        rating.SetRating(stars);
        extraInfo.SetActive(needsExtraFee || isNewMerchantTrade);
        exclamationMark.SetActive(needsExtraFee && !isNewMerchantTrade);
        merchantTrade.SetActive(isNewMerchantTrade);
        tooltip.SetParam(isNewMerchantTrade
            ? new TextWithTitleTooltipParams(
                this._("MERCHANT|Recently added offer"),
                this._(
                    "MERCHANT|Accept it to help this player free up his merchant immediately, so he can create further offers."))
            : new TextWithTitleTooltipParams(
                this._("TRADER|Trader's fee"),
                this._("TRADER|You have not discovered this player yet, so the trader takes a fee. It is part of the price.")));
        acceptButton.OverwriteOnClickListener(onClick);
        acceptButton.SetButtonActive(canAccept);
    }

    /// <summary>Says how much of both goods the player has.</summary>
    public void UpdateStock(int ofOffered, int ofDemanded)
    {
        offerStock.Text = this._("TRADER|You have %s", ofOffered.AsFormattedAmount());
        demandStock.Text = this._("TRADER|You have %s", ofDemanded.AsFormattedAmount());
    }

    public Node GetOfferViewPosition() => offer.Node;
}
