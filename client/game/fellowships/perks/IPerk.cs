namespace Tessary.Client.Game.Fellowships.Perks;

/// <summary>How far the fellowship has brought a perk.</summary>
public interface IPerk
{
    bool HasNextLevel { get; }

    /// <summary>0 until it is unlocked.</summary>
    int Level { get; }

    string PerkId { get; }

    int RewardAmount { get; }

    int NextRewardAmount { get; }

    /// <summary>In experience.</summary>
    int UpgradePrice { get; }
}
