using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Events.Chests;
using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Events;

/// <summary>Shows what an opened event chest or pass gave.</summary>
public sealed class CurrencyEventViewController : SignalSubscriber
{
    private readonly OpenDialogCommand openDialog;
    private readonly ICurrencyEventDataProvider currencyEvent;
    private readonly ICurrencyEventAssetProvider assets;

    public CurrencyEventViewController(
        OpenDialogCommand openDialog, ICurrencyEventDataProvider currencyEvent, ICurrencyEventAssetProvider assets,
        ChestOpenedSignal opened)
    {
        (this.openDialog, this.currencyEvent, this.assets) = (openDialog, currencyEvent, assets);
        Subscribe(opened, OnChestOpened);
    }

    private void OnChestOpened(ChestConfig chest, IReadOnlyList<IReward> rewards)
    {
        if (currencyEvent.GetActiveEvent() is not { } active)
            return;
        var param = new OpenCurrencyEventRewardDialogParams(chest.Id, rewards);
        if (chest.Type == ChestType.FEATURE_TOKEN && chest.SubType == active.SubType)
            openDialog.Execute(DialogConstants.RoyalPassBuyingReward, param, DialogConstants.RoyalPassBuyingRewardContent);
        else if (currencyEvent.HasChest(chest.Id) && assets.GetEventAssetMapping() is { EventRewardScreen: { } screen } mapping)
            openDialog.Execute(screen, param, mapping.EventRewardScreenContent);
    }
}
