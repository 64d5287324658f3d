/*
 * Announces a spire event, optionally with a featured item, and offers a button that leads to the
 * spire. SetupUI wires the buttons and the item, while UpdateUIWithData receives the event and
 * reports it to the server. The window closes by itself when the spire event finishes.
 */
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Events.Calendar;
using Tessary.Client.Game.Inventory;
using Tessary.Client.Game.Inventory.Items;

namespace Tessary.Client.Game.Spire.Progress;

/// <summary>The window that announces a new spire. It also tells the server that the player has seen the announcement.</summary>
public sealed class SpireIntroMediator : AbstractContent<ISeasonalEvent>
{
    [Wired] private readonly Button showButton = null!, tooltipButton = null!;
    [Wired] private readonly Node itemContainer = null!;
    [Wired] private readonly Image itemImage = null!;
    [Wired] private readonly InstantItemTooltip itemTooltip = null!;

    [Inject] private readonly ISpireDataProvider spire = null!;
    [Inject] private readonly IItemSpriteResolver itemSprites = null!;
    [Inject] private readonly StartSeasonalEventCommand startEvent = null!;
    [Inject] private readonly PanToSpireCityCommand panToSpire = null!;

    protected override void SetupUI()
    {
        showButton.Clicked += () =>
        {
            Close();
            panToSpire.Execute();
        };
        var item = spire.GetSpireItem();
        itemContainer.SetActive(item is not null);
        // The show button is wired above this check, so it works without an item too; only the
        // image and tooltip are skipped.
        if (item is null)
            return;
        itemImage.Sprite = itemSprites.GetBigSpriteForItemConfig(item);
        itemTooltip.SetParam(item);
        tooltipButton.Clicked += () => itemTooltip.ShowTooltip();
    }

    /// <summary>
    /// Receiving the data is enough to start the event; the player does not have to press a button.
    /// </summary>
    protected override void UpdateUIWithData(ISeasonalEvent data) => startEvent.Execute(data);

    [Inject]
    private void Listen(SpireEventFinishedSignal finished) => Subscribe(finished, Close);
}
