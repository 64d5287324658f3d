namespace Tessary.Client.Game.Events.Chests;

/// <summary>All about chests. What is asked for by id and missing is reported, except rotations and progress.</summary>
public interface IChestsDataProvider
{
    ChestConfig? GetChest(string chestId);

    /// <summary>Leaves out what is missing.</summary>
    ChestConfig[] GetChests(IEnumerable<string> ids);

    ChestCostConfig? GetChestCost(string chestId);

    /// <summary>None, and reported, also if there is nothing in it.</summary>
    ChestRewardConfig? GetChestReward(string chestId);

    /// <summary>What the event offers now, in the order of its slots; null until the server has said.</summary>
    IReadOnlyList<ChestRotationEntry>? GetChestRotation(string? eventSubType);

    bool IsChestAvailable(string chestId);

    List<ChestConfig> FindChests(string? subType, ChestType chestType);

    List<ChestConfig> GetIterableGrandPrizeChests(string? subType);

    /// <summary>In diamonds; 0, and reported, if they don't buy it.</summary>
    int GetChestPremiumCost(ChestConfig chest);

    ChestPayInProgress? GetChestPayInProgress(string chestId);

    IReadOnlyList<ChestPayInPlayerContribution> ChestPayInPlayerContributions { get; }
}
