/*
 * Finds the asset mapping for the new or active currency event. A lookup tries the cache by event
 * subtype, then the event's assets; without an event or a mapping it returns the default from the
 * settings. Loading a mapping for another subtype first unloads the assets of the event cached
 * before.
 */
using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Core.Content.Inventory;
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Engine.Ui.Dialogs;

namespace Tessary.Client.Game.Events;

public interface IEventAssetProvider
{
    /// <summary>Returns the windows of the running event, or an empty mapping if no event runs.</summary>
    ICurrencyEventAssetMapping GetEventAssetMapping();
}

/// <summary>Provides the windows and objects of the currency event, even before the player is told of its start.</summary>
public interface ICurrencyEventAssetProvider : IEventAssetProvider;

public sealed class CurrencyEventAssetProvider(
    IAllAssetsProvider assets, ICurrencyEventDataProvider currencyEvent, ISettings settings, IServerAssetsModel serverAssets,
    IDownloadedAssetBundleAssetsProvider downloaded)
    : InvalidatableModel, ICurrencyEventAssetProvider, IEventIntroDialogProvider
{
    private const string MAPPING_ASSET_NAME = "CurrencyEventAssetMapping";

    /// <summary>
    /// If the settings have no default, an empty mapping stands in, so callers never get null. This
    /// class does not call Setup on it.
    /// </summary>
    private readonly CurrencyEventAssetMapping defaultAssetMapping =
        settings.Load<CurrencyEventAssetMapping>("DefaultCurrencyEventAssetMapping") ?? new();
    /// <summary>
    /// Holds at most one entry, since it is cleared before each insertion.
    /// </summary>
    private readonly Dictionary<string, CurrencyEventAssetMapping> mappings = [];

    /// <summary>
    /// Null without an event, so the default mapping's intro is not offered then.
    /// </summary>
    public DialogBase? EventIntro => currencyEvent.GetNewOrActiveEvent() is null ? null : GetEventAssetMapping().EventIntro;

    public ICurrencyEventAssetMapping GetEventAssetMapping()
    {
        if (currencyEvent.GetNewOrActiveEvent() is not { SubType: var subType })
            return defaultAssetMapping;
        if (mappings.TryGetValue(subType, out var known))
            return known;
        if (assets.GetAsset<CurrencyEventAssetMapping>(MAPPING_ASSET_NAME, "eventimages", subType) is not { } mapping)
        {
            ErrorTracking.RecordException(
                "NoCurrencyEventData", $"CurrencyEventAssetMapping for event {subType} could not be loaded");
            // The default is not cached under the subtype, so the next call tries to load again.
            return defaultAssetMapping;
        }

        // Runs only after the new mapping has loaded, so a failed load leaves the cache alone, and
        // before it is stored, so its own assets are not unloaded.
        ForgetFormerEvents();
        // Setup hands over the subtype and provider that the mapping needs to find its city
        // objects.
        mapping.Setup(subType, assets);
        return mappings[subType] = mapping;
    }

    public override void Invalidate() => mappings.Clear();

    private void ForgetFormerEvents()
    {
        // The cached subtypes double as the tags by which an event's assets are found.
        foreach (var former in mappings.Keys)
            serverAssets.GetEventAssetsByTag(former).ForEach(downloaded.Unload);
        mappings.Clear();
    }
}
