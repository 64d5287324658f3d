using Tessary.Client.Engine.Ui.Dialogs.Windows;

namespace Tessary.Client.Game.Shop.Window;

/// <summary>The diamond shop. Its parameter is the id of the offer to show first.</summary>
public sealed class CashShopWindowMediator : AbstractWindowMediator
{
    [Inject] private readonly IPremiumShopModelDataProvider model = null!;
    [Inject] private readonly TrackCloseShopCommand trackClosing = null!;

    private CashShopContentMediator? content;

    protected override void SetupContent(int index, AbstractContent? content)
    {
        base.SetupContent(index, content);
        this.content = content as CashShopContentMediator;
        OnShopProductsUpdated();
    }

    protected override void OnDestroy()
    {
        if (DialogData is not null)
            trackClosing.Execute();
        base.OnDestroy();
    }

    [Inject]
    private void Listen(
        PremiumShopProductsUpdatedSignal updated, PaymentShowWaitingScreenCallbackTriggeredSignal waiting,
        PaymentHideWaitingScreenCallbackTriggeredSignal done)
    {
        Subscribe(updated, OnShopProductsUpdated);
        Subscribe(waiting, ShowLoadingSpinnerImmediately);
        Subscribe(done, HideLoadingSpinner);
    }

    private void OnShopProductsUpdated()
    {
        if (model.IsRequestInProgress)
        {
            ShowLoadingSpinnerImmediately();
            return;
        }

        HideLoadingSpinner();
        if (content is null || model.GetAllCashShopGroups() is not { Count: > 0 } groups)
            return;
        content.UpdateGroups(groups);
        content.DisplayGroupForOffer(DialogData.DialogParams as string);
    }
}
