using Tessary.Client.Engine.Ui.Dialogs;

namespace Tessary.Client.Game.Trade.Merchants;

/// <summary>The merchant whose trade window was opened last, with his price and trade amount at that time.</summary>
public interface IMerchantsTradeViewModelDataProvider
{
    MerchantsConfig? SelectedMerchant { get; }

    MerchantsConfigMetaData? SelectedMetaData { get; }
}

public interface IMerchantsTradeViewModelDataManipulator
{
    void SetCurrentTrade(MerchantsConfig selectedMerchant, MerchantsConfigMetaData? selectedMetaData);

    /// <summary>Selects the merchant, and opens the window for trading with him.</summary>
    void OpenTrade(MerchantsConfig selectedMerchant, MerchantsConfigMetaData? selectedMetaData);
}

public sealed class MerchantsTradeViewModel(OpenDialogCommand openDialog)
    : IMerchantsTradeViewModelDataProvider, IMerchantsTradeViewModelDataManipulator
{
    public MerchantsConfig? SelectedMerchant { get; private set; }

    public MerchantsConfigMetaData? SelectedMetaData { get; private set; }

    public void SetCurrentTrade(MerchantsConfig selectedMerchant, MerchantsConfigMetaData? selectedMetaData)
    {
        SelectedMerchant = selectedMerchant;
        SelectedMetaData = selectedMetaData;
    }

    public void OpenTrade(MerchantsConfig selectedMerchant, MerchantsConfigMetaData? selectedMetaData)
    {
        SetCurrentTrade(selectedMerchant, selectedMetaData);
        openDialog.Execute(DialogConstants.MerchantCreateOffer);
    }
}
