using Tessary.Api.Records;

namespace Tessary.Client.Game.Fellowships.Perks;

/// <summary>A perk of a fellowship, with the level that the perk has reached.</summary>
public interface IPerk
{
    bool HasNextLevel { get; }

    /// <summary>0 until the perk is unlocked.</summary>
    int Level { get; }

    string PerkId { get; }

    int RewardAmount { get; }

    int NextRewardAmount { get; }

    /// <summary>In experience points.</summary>
    int UpgradePrice { get; }
}

public sealed class Perk(PerkVO vo) : IPerk
{
    public bool HasNextLevel => NextRewardAmount > 0;

    public int Level => vo.level;

    public string PerkId => vo.perkId;

    public int RewardAmount => vo.rewardAmount;

    public int NextRewardAmount => vo.rewardAmountNextLevel;

    public int UpgradePrice => vo.upgradePrice;
}
