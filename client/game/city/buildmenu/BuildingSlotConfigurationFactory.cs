using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Manipulations;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.Buildings.Requirements;
using Tessary.Client.Game.City.Expansions;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.City.Views;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Infos;
using Tessary.Client.Game.Shop.Offers;

namespace Tessary.Client.Game.City.BuildMenu;

public interface IBuildingSlotConfigurationFactory
{
    BuildingSlotConfiguration CreateConfigurationFor(ICityEntityConfig config);

    /// <summary>Loads the card's picture now rather than when it is shown.</summary>
    void PreloadImage(BuildingSlotConfiguration card, ICityEntityConfig config);

    List<BuildingSlotConfiguration> CreateExpansionSlotConfigurations(GridPosition position);
}

public sealed class BuildingSlotConfigurationFactory(
    BuildingSlotConfigurationDataFactory states,
    BuildingSlotButtonConfigurationFactory buttons,
    IResourceInfoDataProvider infos,
    ICityEntityCapsModel caps,
    IProductionDataProvider production,
    IValueManipulationDataProvider manipulations,
    IBoostedHighlightingDataProvider highlighting,
    IExpansionModelDataProvider expansions,
    IShopOfferModelDataProvider offers,
    ICityEntityTemplateResolver pictures) : IBuildingSlotConfigurationFactory
{
    public BuildingSlotConfiguration CreateConfigurationFor(ICityEntityConfig config)
    {
        if (manipulations.GetManipulatedConfig(config) is not { } changed)
            return CreateBuildingCard(config);
        var card = CreateBuildingCard(changed) with { LoreToolTipText = config.Description };
        if (!manipulations.IsRequirementsResourceManipulated(config, ResourceType.PREMIUM))
            return card;
        var before = PremiumPrice(config);
        var now = PremiumPrice(changed);
        return card with
        {
            ShouldShowValueManipulationButton = true,
            OriginalVMValue = before,
            DiscountedVMPercentage = before == 0 ? 0 : (int)((before - now) / (float)before * -100),
        };
    }

    public void PreloadImage(BuildingSlotConfiguration card, ICityEntityConfig config) =>
        card.LoadedEntityImage = pictures.GetStaticImageForCityEntity(config);

    /// <summary>
    /// Creates the cards for premium, research and province expansions. Skips the kinds that the server does not offer.
    /// </summary>
    public List<BuildingSlotConfiguration> CreateExpansionSlotConfigurations(GridPosition position)
    {
        List<BuildingSlotConfiguration> cards = [];
        if (expansions.PremiumExpansionConfig is { } premium)
            cards.Add(CreatePremiumExpansionCard(premium, position));
        if (expansions.ResearchExpansionConfig is { } research)
            cards.Add(CreateResearchExpansionCard(research, position));
        if (expansions.ProvinceExpansionConfig is { } province)
            cards.Add(CreateProvinceExpansionCard(province, position));
        return cards;
    }

    private static int PremiumPrice(ICityEntityConfig config) => config.Requirements.Costs.GetValueFor(ResourceType.PREMIUM);

    private BuildingSlotConfiguration CreateBuildingCard(ICityEntityConfig config)
    {
        var state = states.CreateConfig(config);
        return new BuildingSlotConfiguration
        {
            CityEntityConfig = config,
            LoreToolTipText = config.Description,
            ButtonConfig = buttons.CreateConfigurationFor(state, config),
            Requirements = infos.GetRequirementInfos(config),
            Costs = infos.GetResourceInfosWithAvailability(config.Requirements.Costs),
            Benefits = infos.GetBenefits(config),
            BenefitsWithoutDuplicateProductions = infos.GetBenefitsWithoutDuplicateProductions(config),
            IsMixedProduction = production.IsProducingMixedResources(config),
            IsBoostedGood = highlighting.IsHighlightingActiveForConfig(config),
            IsPremium = config.IsPremium,
            ShouldShowLock = !state.IsResearched,
            ShouldShowCheckmark = state.CanOnlyBeBuiltOnceAndHasBuilt,
            RestrictionText = state.GetRestrictionText(),
            AmountMarkerText = state is { IsResearched: true, HasMaximumBuildAmount: true, CanOnlyBeBuiltOnceAndHasBuilt: false }
                ? $"{state.CurrentBuildingCount}/{caps.GetCapForCityEntityConfig(config)}"
                : "",
        };
    }

    private BuildingSlotConfiguration CreatePremiumExpansionCard(PremiumExpansionConfig expansion, GridPosition position)
    {
        var card = CreateExpansionCard(expansion, position, isPremium: true) with
        {
            IsPremium = true,
            LoreToolTipText = this._(
                "The Premium Expansion will add space to enable you to place more buildings in your city. " +
                "You buy and place one expansion at a time."),
        };
        if (!expansion.IsDiscounted() || !offers.IsExpansionSaleOfferRunning())
            return card;
        return card with
        {
            ShouldShowValueManipulationButton = true,
            OriginalVMValue = expansion.OriginalPrice,
            DiscountedVMPercentage = expansion.DiscountPercent,
            RemainingSaleTime = offers.GetExpansionSaleOffer()!.RemainingTime.GetRemainingWholeSeconds(),
        };
    }

    private BuildingSlotConfiguration CreateResearchExpansionCard(ResearchExpansionConfig expansion, GridPosition position)
    {
        // A price of 0 diamonds means that diamonds cannot buy this land.
        var hasTwoPrices = PremiumPrice(expansion) > 0;
        return CreateExpansionCard(expansion, position, isPremium: hasTwoPrices) with
        {
            ExpansionButtonConfig = hasTwoPrices ? buttons.CreateConfigurationForExpansion(false, expansion, position) : null,
            LoreToolTipText = this._(
                "You can unlock these expansions by researching the required technologies in the Research Menu. " +
                "You buy and place one expansion at a time."),
        };
    }

    private BuildingSlotConfiguration CreateProvinceExpansionCard(ProvinceExpansionConfig expansion, GridPosition position) =>
        CreateExpansionCard(expansion, position, isPremium: false) with
        {
            ShouldShowProvinceInfo = true,
            ClearedProvinces = expansion.ClearedProvinces,
            RequiredProvinces = expansion.RequiredProvinces,
            LoreToolTipText = this._("Complete all encounters in provinces to earn more expansions for your city."),
        };

    private BuildingSlotConfiguration CreateExpansionCard(
        ExpansionConfig expansion, GridPosition position, bool isPremium) => new()
        {
            CityEntityConfig = expansion,
            LoadedEntityImage = pictures.GetStaticImageForCityEntity(expansion),
            ButtonConfig = buttons.CreateConfigurationForExpansion(isPremium, expansion, position),
            AmountMarkerText = $"{expansion.MaximumAmount}",
            Benefits = infos.GetBenefits(expansion),
        };
}
