/*
 * Turns the rows of the technology table into config objects and hands them to the model.
 * SetConfigModelInternal keeps the rows, and Initialize converts them when the start-up signal
 * arrives, or at once if start-up has already been processed. Each run replaces the model's whole
 * content, so Initialize can run again after a reload.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Content;
using Tessary.Client.Core.Content.StaticData;
using Tessary.Client.Core.Frame.Startup;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Conversion;
using Tessary.Client.Game.WorldMap.Scouting;

namespace Tessary.Client.Game.Research;

/// <summary>
/// Loads the technologies. Their objects are created only at the end of start-up, because the rewards refer to other tables.
/// </summary>
public sealed class ResearchTechnologiesConfigController : StaticDataController<ResearchTechnologyConfigVO>
{
    private const string RESEARCH_REWARD_CATEGORY_SCOUTING = "scouting", RESEARCH_REWARD_CATEGORY_BONUS_GOOD = "bonusgood",
        RESEARCH_REWARD_CATEGORY_TOURNAMENT = "tournament";

    private readonly IResearchTechnologiesConfigModelSetters model;
    private readonly IResearchRewardVOConverter rewardConverter;
    private readonly IStartupModelDataProvider startup;
    /// <summary>
    /// Kept between the arrival of the data and the start-up signal. Until data arrives the list is
    /// empty, not null, so Initialize can run at any time.
    /// </summary>
    private List<ResearchTechnologyConfigVO> rows = [];

    public ResearchTechnologiesConfigController(
        IResearchTechnologiesConfigModelSetters model, IResearchRewardVOConverter rewardConverter,
        IStartupModelDataProvider startup, CityStartupProcessedSignal startupProcessed)
        : base(StaticDataConfiguration.RESEARCH_TECHNOLOGIES)
    {
        this.model = model;
        this.rewardConverter = rewardConverter;
        this.startup = startup;
        startupProcessed.Listen(Initialize);
    }

    protected override void SetConfigModelInternal(List<ResearchTechnologyConfigVO> voList)
    {
        rows = voList;
        // If static data is reloaded while the game is running, no start-up follows. So the technologies are created now.
        if (startup.IsStartupProcessed)
            Initialize();
    }

    /// <summary>
    /// Rows are matched by id, so a changed row must keep its id to replace the old one.
    /// </summary>
    protected override void PatchManifestDiffInternal(
        List<ResearchTechnologyConfigVO> voList, List<ResearchTechnologyConfigVO> diff) =>
        ApplyDiffAndIfNewAdd(voList, diff, row => row.id);

    private void Initialize()
    {
        var level = 0;
        var siblingIndex = 0;
        model.SetResearchTechnologies(rows.ConvertAll(row =>
        {
            // Counts within a run of equal levels: rows of levels 1, 1, 2, 2 get the sibling
            // indices 0, 1, 0, 1. The rows of a level must therefore stand next to each other in
            // the table.
            siblingIndex = row.level == level ? siblingIndex + 1 : 0;
            level = row.level;
            return new TechTreeTechnologyConfig(row, CreateRewards(row), siblingIndex);
        }));
    }

    private List<IReward> CreateRewards(ResearchTechnologyConfigVO row)
    {
        // Some rewards follow from the row's category and not from its reward list. A scouting
        // technology of chapter 5 compares the cost percentages of chapters 4 and 5. Other
        // categories add nothing.
        AbstractReward? ofCategory = row.category switch
        {
            RESEARCH_REWARD_CATEGORY_SCOUTING => new ScoutingImprovementReward(
                ScoutingCostPercentageCalculator.CalculateScoutingCostsInPercent(row.section - 1),
                ScoutingCostPercentageCalculator.CalculateScoutingCostsInPercent(row.section)),
            RESEARCH_REWARD_CATEGORY_BONUS_GOOD => new UnlockBonusGoodBoostReward(row.id),
            RESEARCH_REWARD_CATEGORY_TOURNAMENT => new UnlockTournamentsReward(),
            _ => null,
        };
        var converted = rewardConverter.ConvertRewards(row.rewards);
        // The category's reward goes in front of the converted ones.
        return ofCategory is null ? converted : [ofCategory, .. converted];
    }
}
