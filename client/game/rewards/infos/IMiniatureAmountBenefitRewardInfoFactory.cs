namespace Tessary.Client.Game.Rewards.Infos;

public interface IMiniatureAmountBenefitRewardInfoFactory : IBasicRewardInfoFactory;
