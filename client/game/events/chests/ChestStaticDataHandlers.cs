/*
 * Moves static data about chests into the models, with one handler each for conditions, prices,
 * rewards and the chests themselves. Each handler converts the records to client types and passes
 * them to a setter interface, treating a missing list as empty. The models keep the first entry
 * for an id, so handling a component again changes no known chest until the models are
 * invalidated.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Content.StaticData.Components;
using Tessary.Client.Game.Rewards.Conversion;

namespace Tessary.Client.Game.Events.Chests;

public sealed class ChestConditionsStaticDataHandler(IChestConditionFactory factory, IChestConditionsModelDataManipulator model)
    : StaticDataHandler<ChestConditionsComponentVO>
{
    /// <summary>
    /// All conditions must go in one call: the model groups them by chest and skips chests it
    /// already knows, so adding them singly would keep only the first of each chest.
    /// </summary>
    protected override void Handle(ChestConditionsComponentVO component) =>
        model.SetConditions(component.conditions?.ConvertAll(factory.CreateFromVO) ?? []);
}

public sealed class ChestCostsStaticDataHandler(IChestsCostModelSetter model) : StaticDataHandler<ChestCostsComponentVO>
{
    protected override void Handle(ChestCostsComponentVO component)
    {
        foreach (var row in component.chestCosts ?? [])
            model.AddChestCostConfig(new ChestCostConfig(row));
    }
}

/// <summary>Reads the rewards only after the player's data has arrived, because some depend on the player's chapter.</summary>
public sealed class ChestRewardsStaticDataHandler(IChestsRewardsModelSetter model, IDefaultRewardVOConverter converter)
    : PostStartupStaticDataHandler<ChestRewardsComponentVO>
{
    protected override void HandlePostStartup(ChestRewardsComponentVO component)
    {
        foreach (var row in component.rewards ?? [])
            model.AddChestRewardConfig(new ChestRewardConfig(converter, row));
    }
}

public sealed class ChestsStaticDataHandler(IChestsDataManipulator model) : StaticDataHandler<ChestsComponentVO>
{
    protected override void Handle(ChestsComponentVO component)
    {
        var chests = component.chests?.ConvertAll(row => new ChestConfig(row)) ?? [];
        model.AddChestConfigs(chests);
        // Iterable chests are in both collections, so GetChest finds them too.
        model.AddIterableChestConfigs(chests.FindAll(chest => chest.IsIterable));
    }
}
