/*
 * Describes the world map, its provinces, the encounters in them and the scouting that opens them
 * up. WorldMapStartUpVO is the root: it holds the area with its provinces, the places that can be
 * scouted and the current scout. Province types share AbstractProvinceVO, so one list can hold
 * different kinds, and a reader tells them apart by runtime class. Fields mix snake_case and
 * camelCase, so code that matches them by name depends on the exact spelling.
 */
#nullable disable

namespace Tessary.Api.Records;

/// <summary>
/// Unsealed because TournamentBattleLocationInformationVO adds a squad size to it.
/// </summary>
public class BattleLocationInformationVO : AbstractProvinceVO { public int encounter; }

public sealed class EncounterConfigVO : AbstractVO { public int number, x, y; public string theme, type; }

/// <summary>
/// Refers to the same kind of number as EncounterConfigVO, which holds the position and look, while
/// this type holds the enemies and costs.
/// </summary>
public sealed class EncounterVO : AbstractVO
{
    public List<BattleEnemyWaveVO> enemyWaves;
    public int number;
    public CityResourceVO costs;
}

public sealed class GoldMineProvinceVO : AbstractProvinceVO { public int coolDown; public CityResourceVO rewards; }

/// <summary>
/// The two amounts give the progress: with player_encounters_amount 3 and total_encounters_amount
/// 8, five encounters are left. Guard against a total of 0 before dividing, since that is the
/// default.
/// </summary>
public class GoodProvinceVO : AbstractProvinceVO
{
    public string good_id;
    public int player_encounters_amount, total_encounters_amount, difficulty, distance;
}

public sealed class PlayerProvinceVO : AbstractProvinceVO
{
    public int player_id, cool_down, help_back_count_down;
    public bool known;
    public string name, race;
    public int technology_section;
    public GuildInfoVO guild_info;
    public bool hasAncientWonder;
    public string avatar;
}

public sealed class ProvinceDifficultyVO : AbstractVO
{
    public string id, title, description, province_description;
    public uint color;
}

/// <summary>
/// Derives from AbstractVO, not AbstractProvinceVO, so it can't stand in a WorldMapAreaVO list; it
/// holds the contents of a province beside the map entry.
/// </summary>
public class ProvinceEncountersVO : AbstractVO
{
    public string good_id;
    public List<EncounterVO> encounters;
    public List<RewardVO> encounterRewards;
    public List<UnitPremiumCostVO> unitPremiumCosts;
}

public sealed class ProvinceExpansionInformationVO : AbstractVO
{
    public int amount_of_cleared_provinces, amount_of_used_expansions;
    public List<ProvinceExpansionVO> available_province_expansions;
}

/// <summary>
/// One step of the expansion table: a needed count of provinces and the expansions it gives.
/// Compare it with the two running counts in ProvinceExpansionInformationVO.
/// </summary>
public sealed class ProvinceExpansionVO : AbstractVO { public int amount_of_needed_provinces, amount_of_provided_expansions; }

public sealed class RunningScoutVO : AbstractVO { public int remainingTime; }

/// <summary>
/// A place that could be scouted, with its price and times. A scout already on its way is a
/// ScoutVO, which spells similar values differently, for example total_time instead of totalTime.
/// </summary>
public sealed class ScoutProvinceVO : AbstractVO
{
    public int costs;
    public ProvinceLocationVO location;
    public string state;
    public int difficulty, totalTime, distance, reducedTime;
}

public sealed class ScoutVO : AbstractVO
{
    public ProvinceLocationVO destination;
    public int instant_costs, time_left, total_time, difficulty;
}

/// <summary>
/// Repeats two fields of WorldMapStartUpVO with the same names and types, so its values can replace
/// those without reloading the area.
/// </summary>
public sealed class StartScoutVO : AbstractVO { public List<ScoutProvinceVO> locations_to_scout; public ScoutVO scout; }

public sealed class UnlockEncounterResultVO : AbstractVO
{
    public List<RewardVO> provinceRewards, encounterRewards;
    public int provincesNeeded;
    /// <summary>
    /// Both keys and values are ints, so look a cost up by its key and not by position; a key that
    /// isn't there makes the indexer throw.
    /// </summary>
    public Dictionary<int, int> premiumCosts;
    /// <summary>
    /// The order here is r, q, while ProvinceProgressVO lists q, r; use the names and not the
    /// order.
    /// </summary>
    public int encounterNumber, r, q;
}

/// <summary>
/// The element type is the shared base, so provinces of different classes sit side by side and need
/// a type test before their own fields can be read.
/// </summary>
public sealed class WorldMapAreaVO : AbstractVO { public string id; public List<AbstractProvinceVO> provinces; }

public sealed class WorldMapStartUpVO : AbstractVO
{
    public List<ScoutProvinceVO> locations_to_scout;
    public WorldMapAreaVO player_world_map_area_vo;
    public ScoutVO scout;
    public UnlockEncounterResultVO unlock_encounter_reward_vo;
    public int world_map_area_height, world_map_area_length;
}
