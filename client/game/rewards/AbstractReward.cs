using Tessary.Client.Game.Inventory;

namespace Tessary.Client.Game.Rewards;

/// <summary>
/// Something the player gets. To show, sum or explain rewards, write an <see cref="IRewardReceiver"/> and apply them on it.
/// </summary>
public interface IReward
{
    /// <summary>The server's word for the kind; null for a reward made by the client.</summary>
    string? Type { get; }

    /// <summary>What it is of its kind: a resource, a building, a chest; null for a reward made by the client.</summary>
    string? SubType { get; }

    Rarity RewardRarity();

    /// <summary>The type, or for an episodic reward that of the reward it holds now.</summary>
    string? InternalType();

    /// <summary>Calls the receiver's operation for its kind.</summary>
    void ApplyOn(IRewardReceiver rewardReceiver);
}

public abstract record AbstractReward : IReward
{
    public string? Type { get; init; }

    public string? SubType { get; init; }

    public virtual string? InternalType() => Type;

    public virtual Rarity RewardRarity() => Rarity.Basic;

    public abstract void ApplyOn(IRewardReceiver rewardReceiver);
}
