using Tessary.Client.Engine.Ui.Dialogs;

namespace Tessary.Client.Game.Trade.Merchants;

/// <summary>The merchant whose trade window is open, and his terms at that moment.</summary>
public interface IMerchantsTradeViewModelDataProvider
{
    MerchantsConfig? SelectedMerchant { get; }

    MerchantsConfigMetaData? SelectedMetaData { get; }
}

public interface IMerchantsTradeViewModelDataManipulator
{
    void SetCurrentTrade(MerchantsConfig selectedMerchant, MerchantsConfigMetaData? selectedMetaData);

    /// <summary>Also opens the window.</summary>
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
