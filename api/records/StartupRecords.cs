/*
 * Holds one snapshot of the player's state as a tree of other value objects, with lists for
 * repeated things and single objects or plain values for the rest. It has no methods and checks
 * nothing. A list, object or string that nobody assigns stays null, and an int stays 0, so a
 * reader can't tell an unset number from a real 0. With nullable off, the compiler gives no
 * warning about those nulls.
 */
#nullable disable

namespace Tessary.Api.Records;

/// <summary>The main part of the player's state, which the client requests after the login to a world.</summary>
public sealed class StartupVO : AbstractVO
{
    public List<AbstractPhaseVO> ancient_wonder_phases;
    public List<UnlockItemVO> unlocked_items;
    public List<FeatureFlagVO> featureFlags;
    public List<FeatureTechnologyVO> featureTechnologies;
    public List<PackageVO> knowledgePointPackages;
    public List<ResourceSetVO> resourceSets;
    public List<SeasonalEventVO> seasonal_events;
    public List<RelicVO> player_relics;
    public List<PremiumPriceVO> premium_prices;
    public List<ProductionBoostVO> production_boost;
    public List<RelicBoostGoodVO> relic_boost_good;
    public List<string> idsOfUnavailableChests;
    public List<EffectVO> effects;
    public ArmyDetailsVO army_details;
    public CityCultureVO city_culture;
    public CityMapVO city_map;
    public CityPopulationVO city_population;
    public FeaturesVO features;
    public GuildVO guild;
    /// <summary>
    /// Amounts and caps share one type, so compare the same member in both objects and take care
    /// not to swap them.
    /// </summary>
    public CityResourceVO resources, resources_cap;
    public SettingsVO settings;
    public RunningBattleVO runningBattle;
    public SpireRunningDiplomacyVO runningDiplomacy;
    public int trade_fee_percentage;
    public TradeRatiosVO trade_ratios;
    public CityUserDataVO user_data;
    public int decayTimer;
    public CityGridSizeVO mapSize;
    public string season;
    public PrivacyVO privacyVO;
    public CraftingSettingsVO craftingSettings;
    public int tournamentProvinceUnlockTime;
    /// <summary>
    /// Carries just a remaining time; the destination of a scout is in ScoutVO, which
    /// WorldMapStartUpVO holds.
    /// </summary>
    public RunningScoutVO runningScout;
    /// <summary>
    /// ResponseCauldronServiceGetData carries the same type, so a later answer can replace this
    /// object whole.
    /// </summary>
    public CauldronVO cauldron;
    public LastUsedGobletResultVO lastUsedGobletResult;
}
