/*
 * Turns the server's trophy rows into TrophyConfig objects and hands them to the trophy model, one
 * dictionary per row. TypeOf translates the row's type text into the TrophyType under which the
 * model stores the dictionary. As the model replaces what it holds for a type, the last of several
 * rows with the same type wins.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Content.StaticData;

namespace Tessary.Client.Game.Fellowships.Trophies;

/// <summary>The server's names for the types of trophies.</summary>
public static class TrophyConstants
{
    public const string SPIRE_ORBS_TROPHY_TYPE = "spire_orbs", SPIRE_REWARDS_TROPHY_TYPE = "spire",
        TOURNAMENT_TROPHY_TYPE = "tournament_chests", TOURNAMENT_BONUS_CHESTS_TROPHY_TYPE = "tournament_bonus_chests";
}

public sealed class TrophyStaticDataController(ITrophyModelSetter model)
    : StaticDataController<TrophyConfigsVO>(StaticDataConfiguration.TROPHY_CONFIGS)
{
    protected override void SetConfigModelInternal(List<TrophyConfigsVO> rows)
    {
        foreach (var row in rows)
        {
            var configs = new Dictionary<string, ITrophyConfig>();
            // A row without a list still stores an empty dictionary, so the model later returns no
            // trophies for that type without reporting an error. Assigning by key means that a
            // repeated id keeps the last config and does not throw.
            foreach (var config in row.trophyConfigs ?? [])
                configs[config.id] = new TrophyConfig(config);
            model.SetTrophyConfigs(TypeOf(row.type), configs);
        }
    }

    /// <summary>
    /// The match is exact and case-sensitive: "spire" gives SpireRewards, while "spire_orbs" gives
    /// SpireOrbs.
    /// </summary>
    private static TrophyType TypeOf(string type)
    {
        switch (type)
        {
            case TrophyConstants.SPIRE_ORBS_TROPHY_TYPE:
                return TrophyType.SpireOrbs;
            case TrophyConstants.SPIRE_REWARDS_TROPHY_TYPE:
                return TrophyType.SpireRewards;
            case TrophyConstants.TOURNAMENT_TROPHY_TYPE:
                return TrophyType.Tournament;
            case TrophyConstants.TOURNAMENT_BONUS_CHESTS_TROPHY_TYPE:
                return TrophyType.BonusChests;
            default:
                // The row is reported but not dropped: its trophies are stored under Unknown.
                ErrorTracking.RecordException("UnknownTrophyTypeException", $"Unknown trophy type received: {type}");
                return TrophyType.Unknown;
        }
    }
}
