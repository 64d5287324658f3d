/*
 * Brings components to their models only after the city's start-up data has been processed. The
 * base class PostStartupStaticDataHandler receives a component, passes it through its gate and
 * then calls HandlePostStartup, with exceptions recorded by ComponentGuard. Chest rewards and
 * weighted rewards are built row by row with a converter, while the other handlers pass on the
 * record or parts of it unchanged.
 */
using Tessary.Client.Core.Api.Records;
using Tessary.Client.Game.Events.Chests;
using Tessary.Client.Game.Events.Leagues;
using Tessary.Client.Game.Events.RoyalPass;
using Tessary.Client.Game.Events.SeasonPass;
using Tessary.Client.Game.Quests;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Conversion;
using Tessary.Client.Game.Spire;

namespace Tessary.Client.Core.Content.StaticData.Components.Handlers;

/// <summary>Waits for the player, whose chapter decides what some rewards are.</summary>
public sealed class ChestRewardsStaticDataHandler(IChestsRewardsModelSetter model, IDefaultRewardVOConverter converter)
    : PostStartupStaticDataHandler<ChestRewardsComponentVO>
{
    protected override void HandlePostStartup(ChestRewardsComponentVO component)
    {
        // A null list adds nothing. If a row throws, the rest of this component is skipped, but
        // the rows before it have already been added.
        foreach (var row in component.rewards ?? [])
            model.AddChestRewardConfig(new ChestRewardConfig(converter, row));
    }
}

public sealed class EventLeagueStaticDataHandler(IEventLeagueConfigModelSetter model)
    : PostStartupStaticDataHandler<EventLeagueComponentVO>
{
    protected override void HandlePostStartup(EventLeagueComponentVO component) => model.UpdateEventLeagueConfig(component);
}

public sealed class KeyDialogStaticDataHandler(IKeyDialogModelManipulator model)
    : PostStartupStaticDataHandler<KeyDialogComponentVO>
{
    protected override void HandlePostStartup(KeyDialogComponentVO component) => model.AddKeyDialog(component);
}

public sealed class RoyalPassPrizesStaticDataHandler(IRoyalPassConfigModelSetter model)
    : PostStartupStaticDataHandler<RoyalPassPrizesComponentVO>
{
    protected override void HandlePostStartup(RoyalPassPrizesComponentVO component) => model.SetRoyalPassPrize(component);
}

public sealed class SeasonPassLevelsStaticDataHandler(ISeasonPassLevelModelDataManipulator model)
    : PostStartupStaticDataHandler<SeasonPassLevelsComponentVO>
{
    /// <summary>
    /// Only the levels list reaches the model, as it is and without a check for null.
    /// </summary>
    protected override void HandlePostStartup(SeasonPassLevelsComponentVO component) => model.SetLevels(component.levels);
}

public sealed class SpireCrystalsStaticDataHandler(ISpireManipulator model)
    : PostStartupStaticDataHandler<SpireCrystalRewardsComponentVO>
{
    /// <summary>
    /// The model gets the map's id and its crystals as separate arguments and never sees the
    /// record.
    /// </summary>
    protected override void HandlePostStartup(SpireCrystalRewardsComponentVO component) =>
        model.AddSpireCrystal(component.mapId, component.crystals);
}

public sealed class WeightedRewardsStaticDataHandler(IWeightedRewardModelSetter model, IDefaultRewardVOConverter converter)
    : PostStartupStaticDataHandler<WeightedRewardsComponentVO>
{
    /// <summary>
    /// The rows go through the same converter interface as the chest rewards, where the result can
    /// depend on the player's chapter, so they must not be converted before start-up.
    /// </summary>
    protected override void HandlePostStartup(WeightedRewardsComponentVO component)
    {
        // Three rows lead to three AddConfig calls, and a null list to none.
        foreach (var row in component.weightedRewards ?? [])
            model.AddConfig(new WeightedReward(converter, row));
    }
}
