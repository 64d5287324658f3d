/*
 * Fills the window for a failed purchase with a text made from the error and the current player,
 * and links its button to the support page of the selected market.
 */
using Tessary.Client.Core.Accounts;
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Services.Support;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Shop.Payment;

/// <summary>Tells the player that a purchase has failed, and shows the details that the support needs.</summary>
public sealed class PaymentPurchaseErrorPopupContentMediator : AbstractContent<PaymentError>
{
    [Wired] private readonly Text contentText = null!;
    [Wired] private readonly ButtonComponent supportButton = null!;

    [Inject] private readonly IMarketModelDataProvider markets = null!;
    [Inject] private readonly IOwnPlayerModelDataProvider player = null!;

    /// <summary>
    /// The market is looked up at the click, not at the setup, so the page fits the market selected
    /// at that moment.
    /// </summary>
    protected override void SetupUI() =>
        supportButton.OverwriteOnClickListener(() => WebviewUtil.OpenUrlExternal(markets.GetSelectedMarket().SupportUri));

    /// <summary>
    /// The error code is printed by its name here, not as a number.
    /// </summary>
    protected override void UpdateUIWithData(PaymentError data) => contentText.Text =
        $"{this._("Something went wrong. Please try again later.")}\n{this._("Player: ")}{player.Username} ({player.Id})\n"
        + $"{data.Message} {data.ErrorCode}";
}
