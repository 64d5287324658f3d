using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Windows;

namespace Tessary.Client.Game.Shop.Payment;

/// <summary>Tells the player that a purchase was successful. The button closes this window and the shop.</summary>
public sealed class PaymentSuccessPopupContentMediator : AbstractContent
{
    [Wired] private readonly ButtonComponent actionButton = null!;

    [Inject] private readonly CloseDialogTypeCommand closeDialog = null!;
    [Inject] private readonly IPremiumShopModelDataProvider model = null!;

    protected override void SetupUI() => actionButton.AddOnClickListener(() =>
    {
        Close();
        closeDialog.Execute(model.GetCashShopDialog());
    });
}
