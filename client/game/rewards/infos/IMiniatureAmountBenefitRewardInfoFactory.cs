namespace Tessary.Client.Game.Rewards.Infos;

/// <summary>As <see cref="IAmountBenefitRewardInfoFactory"/>, with symbols for buildings and portraits.</summary>
public interface IMiniatureAmountBenefitRewardInfoFactory : IBasicRewardInfoFactory;
