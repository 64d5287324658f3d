using Tessary.Client.Game.Inventory;

namespace Tessary.Client.Game.Rewards;

public abstract record AbstractReward : IReward
{
    public string? Type { get; init; }

    public string? SubType { get; init; }

    public virtual string? InternalType() => Type;

    public virtual Rarity RewardRarity() => Rarity.Basic;

    public abstract void ApplyOn(IRewardReceiver rewardReceiver);
}
