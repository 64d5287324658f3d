namespace Tessary.Client.Game.Rewards.Infos;

/// <summary>For cards that write the amount themselves and show what an item brings.</summary>
public interface IAmountBenefitRewardInfoFactory : IBasicRewardInfoFactory;
