using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Fellowships.Perks;

public sealed class Perk(PerkVO vo) : IPerk
{
    public bool HasNextLevel => NextRewardAmount > 0;

    public int Level => vo.level;

    public string PerkId => vo.perkId;

    public int RewardAmount => vo.rewardAmount;

    public int NextRewardAmount => vo.rewardAmountNextLevel;

    public int UpgradePrice => vo.upgradePrice;
}
