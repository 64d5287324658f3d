using Tessary.Client.Game.Inventory;

namespace Tessary.Client.Game.Rewards;

/// <summary>
/// Something that the player gets. To treat each type of reward differently, write an <see cref="IRewardReceiver"/> and pass it
/// to <see cref="ApplyOn"/>.
/// </summary>
public interface IReward
{
    /// <summary>The server's name for the type of reward, such as "building". Null if the client made the reward.</summary>
    string? Type { get; }

    /// <summary>The server's id for the thing that the player gets, such as the id of a building.</summary>
    string? SubType { get; }

    Rarity RewardRarity();

    /// <summary>Returns <see cref="Type"/> or, for an episodic reward, the type of the reward that it contains.</summary>
    string? InternalType();

    /// <summary>Calls the receiver's method for this type of reward.</summary>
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
