/*
 * Keeps a text in step with the player's amount of an event currency, at the start and after each
 * resource update. Subclasses supply the asset mapping that names the shop and may override the
 * currency. CurrencyEventCurrencyHUD takes the mapping from the currency event's provider.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Events;

/// <summary>Shows how much of an event's currency the player has. Its buttons open the shop that sells the currency.</summary>
public abstract class BaseEventCurrencyHUD : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly Text eventCurrencyText = null!;
    [Wired] private readonly Button? addCurrencyEventButton, addCurrencyEventBackgroundButton;

    [Inject] private readonly IResourceModelDataProvider resources = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;

    protected virtual ResourceType EventCurrency => ResourceType.EVENT_CURRENCY;

    protected abstract ICurrencyEventAssetMapping GetEventAssetMapping();

    protected override void OnStart()
    {
        UpdateText();
        // Both buttons are optional and do the same; an absent one is skipped.
        addCurrencyEventButton?.Clicked += OpenShop;
        addCurrencyEventBackgroundButton?.Clicked += OpenShop;
    }

    /// <summary>
    /// The signal's content is ignored: the amount is read again whichever resource changed.
    /// </summary>
    [Inject]
    private void Listen(ResourcesUpdateSignal updated) => Subscribe(updated, _ => UpdateText());

    private void UpdateText() => eventCurrencyText.Text = resources.GetResourceByType(EventCurrency).ToString();

    private void OpenShop()
    {
        // The mapping is fetched at each click, so the shop belongs to the event of that moment.
        // Without a shop the click does nothing.
        if (GetEventAssetMapping().EventCurrencyShop is { } shop)
            openDialog.Execute(shop);
    }
}

public sealed class CurrencyEventCurrencyHUD : BaseEventCurrencyHUD
{
    [Inject] private readonly ICurrencyEventAssetProvider assets = null!;

    protected override ICurrencyEventAssetMapping GetEventAssetMapping() => assets.GetEventAssetMapping();
}
