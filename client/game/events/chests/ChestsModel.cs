using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Events.Chests;

public interface IChestsCostModelSetter
{
    /// <summary>Does nothing if the chest has a price already.</summary>
    void AddChestCostConfig(ChestCostConfig config);
}

public interface IChestsDataManipulator
{
    /// <summary>Adds only chests that are new to the model. Known chests are not changed.</summary>
    void AddChestConfigs(List<ChestConfig> configs);

    void AddIterableChestConfigs(List<ChestConfig> configs);

    /// <summary>Replaces the list. Does nothing for null.</summary>
    void SetIdsOfUnavailableChests(List<string>? ids);

    /// <summary>Replaces the offered chests of each event in the list. All other events keep their chests.</summary>
    void UpdateChestRotation(List<ChestRotationEntry> entries);
}

/// <summary>All data about chests. Missing chests, prices and rewards are reported as errors.</summary>
public interface IChestsDataProvider
{
    ChestConfig? GetChest(string chestId);

    /// <summary>The chests with these ids. Missing chests are left out.</summary>
    ChestConfig[] GetChests(IEnumerable<string> ids);

    ChestCostConfig? GetChestCost(string chestId);

    /// <summary>The rewards of the chest. If there are none, reports an error and returns null.</summary>
    ChestRewardConfig? GetChestReward(string chestId);

    /// <summary>The chests that the event offers now, in the order of their slots; null until the server has sent them.</summary>
    IReadOnlyList<ChestRotationEntry>? GetChestRotation(string? eventSubType);

    bool IsChestAvailable(string chestId);

    List<ChestConfig> FindChests(string? subType, ChestType chestType);

    List<ChestConfig> GetIterableGrandPrizeChests(string? subType);

    /// <summary>The price in diamonds. If the chest is not sold for diamonds, reports an error and returns 0.</summary>
    int GetChestPremiumCost(ChestConfig chest);

    ChestPayInProgress? GetChestPayInProgress(string chestId);

    IReadOnlyList<ChestPayInPlayerContribution> ChestPayInPlayerContributions { get; }
}

public interface IChestsRewardsModelSetter
{
    /// <summary>Does nothing if the chest has rewards already.</summary>
    void AddChestRewardConfig(ChestRewardConfig config);
}

public sealed class ChestsModel(
    IChestsPayInModel payIns, ChestRotationChangedSignal.Trigger rotationChanged,
    ChestUnavailableListChangedSignal.Trigger unavailableChanged)
    : InvalidatableModel, IChestsDataProvider, IChestsDataManipulator, IChestsCostModelSetter, IChestsRewardsModelSetter
{
    private readonly OrderedDictionary<string, ChestConfig> chestConfigs = [], iterableGrandPrizeChestConfigs = [];
    private readonly Dictionary<string, ChestCostConfig> chestCostConfigs = [];
    private readonly Dictionary<string, ChestRewardConfig> chestRewardConfigs = [];
    private readonly Dictionary<string, IReadOnlyList<ChestRotationEntry>> chestRotation = [];
    private IReadOnlyList<string> idsOfUnavailableChests = [];

    public IReadOnlyList<ChestPayInPlayerContribution> ChestPayInPlayerContributions => payIns.ChestPayInPlayerContributions;

    public void AddChestConfigs(List<ChestConfig> configs) => configs.ForEach(chest => chestConfigs.TryAdd(chest.Id, chest));

    public void AddIterableChestConfigs(List<ChestConfig> configs) =>
        configs.ForEach(chest => iterableGrandPrizeChestConfigs.TryAdd(chest.Id, chest));

    public void AddChestCostConfig(ChestCostConfig config) => chestCostConfigs.TryAdd(config.ChestId, config);

    public void AddChestRewardConfig(ChestRewardConfig config) => chestRewardConfigs.TryAdd(config.ChestId, config);

    public void SetIdsOfUnavailableChests(List<string>? ids)
    {
        if (ids is null)
            return;
        idsOfUnavailableChests = [.. ids];
        unavailableChanged.Fire();
    }

    public void UpdateChestRotation(List<ChestRotationEntry> entries)
    {
        foreach (var offered in entries.GroupBy(entry => entry.EventSubType))
            chestRotation[offered.Key] = [.. offered];
        rotationChanged.Fire();
    }

    public ChestConfig? GetChest(string chestId) =>
        Find(chestConfigs, chestId, "ChestWithIdNotFound", "There is no chest with the id");

    public ChestConfig[] GetChests(IEnumerable<string> ids) => [.. ids.Select(GetChest).OfType<ChestConfig>()];

    public ChestCostConfig? GetChestCost(string chestId) =>
        Find(chestCostConfigs, chestId, "ChestCostWithIdNotFound", "Not found for id:");

    public ChestRewardConfig? GetChestReward(string chestId)
    {
        var config = Find(chestRewardConfigs, chestId, "NoChestRewardConfigFound", "No reward config for id:");
        if (config is not { Rewards: [] })
            return config;
        ErrorTracking.RecordException("NoRewardsAvailable", $"No rewards for id: {chestId}");
        return null;
    }

    public IReadOnlyList<ChestRotationEntry>? GetChestRotation(string? eventSubType) =>
        chestRotation.GetValueOrDefault(eventSubType ?? "");

    public bool IsChestAvailable(string chestId) => !idsOfUnavailableChests.Contains(chestId);

    public List<ChestConfig> FindChests(string? subType, ChestType chestType) =>
        [.. chestConfigs.Values.Where(chest => chest.SubType == subType && chest.Type == chestType)];

    public List<ChestConfig> GetIterableGrandPrizeChests(string? subType) =>
        string.IsNullOrEmpty(subType)
            ? []
            : [.. iterableGrandPrizeChestConfigs.Values.Where(chest => chest.SubType == subType)];

    public int GetChestPremiumCost(ChestConfig chest)
    {
        if (GetChestCost(chest.Id)?.Costs.FirstOrDefault(cost => cost.Type == ResourceType.PREMIUM) is { } cost)
            return cost.Value;
        ErrorTracking.RecordException("ChestConfigHasNoPremiumCost", $"ChestConfig {chest.Id} did not have premium cost");
        return 0;
    }

    public ChestPayInProgress? GetChestPayInProgress(string chestId) => payIns.GetProgress(chestId);

    public override void Invalidate()
    {
        chestConfigs.Clear();
        iterableGrandPrizeChestConfigs.Clear();
        chestCostConfigs.Clear();
        chestRewardConfigs.Clear();
        chestRotation.Clear();
        idsOfUnavailableChests = [];
    }

    private static T? Find<T>(IDictionary<string, T> configs, string id, string error, string message) where T : class
    {
        if (!configs.TryGetValue(id, out var config))
            ErrorTracking.RecordException(error, $"{message} {id}");
        return config;
    }
}
