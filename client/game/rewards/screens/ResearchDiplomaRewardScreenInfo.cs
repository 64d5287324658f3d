/*
 * Announces another Research Diploma, which unlocks a potion effect and, from the fifth diploma
 * on, also lowers donation costs. The diploma count is compared once, and the result selects both
 * the rewards and the text.
 */
using Tessary.Client.Game.Spire.Cauldron;

namespace Tessary.Client.Game.Rewards.Screens;

public sealed class ResearchDiplomaRewardScreenInfo(
    Sprite? mainImage, string? questGiverName, int researchDiplomaAmount, IPotionEffect unlockedPotionEffect,
    double conversionReductionAmount) : RewardScreenInfo([])
{
    /// <summary>
    /// With 4 diplomas the comparison below is false and only the potion effect is listed; with 5
    /// it is true and the donation reduction is added.
    /// </summary>
    private const int LastWithoutReduction = 4;

    private readonly bool triggersDonationReduction = researchDiplomaAmount > LastWithoutReduction;

    public override string? CustomTitle => this._("Congratulations!");

    public override string? CustomHeadline => CustomTitle;

    public override Sprite? MainImage => mainImage;

    public override string? QuestGiverName => questGiverName;

    /// <summary>
    /// Replaces the base class's list, which is empty here.
    /// </summary>
    public override IReadOnlyList<IReward> GetRewards() => triggersDonationReduction
        ? [new PotionEffectReward(unlockedPotionEffect), new DonationReductionReward(conversionReductionAmount)]
        : [new PotionEffectReward(unlockedPotionEffect)];

    /// <summary>
    /// Uses the same condition as GetRewards, so the text mentions the reduction exactly when it is
    /// listed.
    /// </summary>
    public override string GetRewardText() => triggersDonationReduction
        ? this._("CAULDRON|You earned another Research Diploma by completing every research of a chapter. With this diploma, "
            + "you unlocked a new Potion Effect and reduced your donation costs at the Academy significantly.")
        : this._("CAULDRON|You earned another Research Diploma by completing every research of a chapter. With this diploma, "
            + "you unlocked a new Potion Effect.");
}
