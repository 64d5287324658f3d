/*
 * Adds typed getters to ISettings, each of which loads one record by name and returns it or a part
 * of it. Most names come from nameof, so renaming such a class also changes which record is
 * requested. The getters return null if there is no record or no matching entry, so callers must
 * handle that.
 */
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Events.Journeys;
using Tessary.Client.Game.Inventory;
using Tessary.Client.Game.Research.Features;

namespace Tessary.Client.Engine.Ui.Settings;

public sealed class CurrencyEventAnimationDuration
{
    [Wired] private readonly List<CurrencyEventAnimationDurationData> animationDurationData = [];

    public IReadOnlyList<CurrencyEventAnimationDurationData> GetAnimationDurationData() => animationDurationData;
}

public sealed class TopHudMapping
{
    [Wired] private readonly List<TopHudConfig> topHudConfigs = [];

    /// <summary>In the order they are written.</summary>
    public List<TopHudConfig> GetTopHudConfigForGameState(GameStateId gameStateId) =>
        topHudConfigs.FindAll(config => config.GetGameStateId() == gameStateId);
}

/// <summary>The settings records of the windows and the HUD.</summary>
public static class UiSettings
{
    extension(ISettings settings)
    {
        public CustomResourcesNames? GetCustomResourcesNames() =>
            settings.Load<CustomResourcesNames>(nameof(CustomResourcesNames));

        public ResourceSetups? GetResourceSetups() => settings.Load<ResourceSetups>(nameof(ResourceSetups));

        public IRarityDefinition? GetRarityDefinition(Rarity rarity) =>
            settings.Load<RarityDefinitions>(nameof(RarityDefinitions))?.GetValue(rarity);

        // Uses LoadOptional, unlike the other getters here.
        public ConsentManagementConfig? GetConsentManagementConfig() =>
            settings.LoadOptional<ConsentManagementConfig>(nameof(ConsentManagementConfig));

        // If several entries have the same event type, the first one in the list wins.
        public CurrencyEventAnimationDurationData? GetCurrencyEventAnimationDurationData(CurrencyEventType eventType) =>
            settings.Load<CurrencyEventAnimationDuration>(nameof(CurrencyEventAnimationDuration))?.GetAnimationDurationData()
                .FirstOrDefault(data => data.CurrencyEventType == eventType);

        // The record's name lacks the type's "Asset" suffix, so nameof of the type would request a
        // different name.
        public ScrollingBackgroundChestPositionsAsset? GetScrollingBackgroundChestPositions() =>
            settings.Load<ScrollingBackgroundChestPositionsAsset>("ScrollingBackgroundChestPositions");

        /// <summary>That of the state's first entry whose feature is unlocked, or else of its first without a feature.</summary>
        public Template? GetTopHudTemplate(GameStateId gameStateId, IFeatureModelDataProvider features)
        {
            // Without a mapping record the list is empty, both searches below fail, and the result
            // is null.
            var configs = settings.Load<TopHudMapping>(nameof(TopHudMapping))?.GetTopHudConfigForGameState(gameStateId) ?? [];
            // Two passes let an unlocked feature win over a plain entry that is listed earlier.
            // With the entries plain, A, B and only B unlocked, the first pass picks B; with
            // neither unlocked, the second picks the plain one. If the chosen entry has no
            // template, the result is null and no further entry is tried.
            return (configs.Find(config => config.GetFeatureId() is { } feature && features.IsFeatureUnlocked(feature))
                ?? configs.Find(config => config.GetFeatureId() is null))?.GetTemplate();
        }
    }
}
