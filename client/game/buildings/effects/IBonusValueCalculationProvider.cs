namespace Tessary.Client.Game.Buildings.Effects;

/// <summary>An unknown calculator is reported.</summary>
public interface IBonusValueCalculationProvider
{
    /// <summary>0 for an unknown calculator.</summary>
    /// <param name="isUpgrade">The level is the building's next one.</param>
    /// <param name="stageLevel">0 unless the building evolves.</param>
    float Calculate(string calculatorId, IEffectConfig effectConfig, int level, bool isUpgrade = false, int stageLevel = 0);

    BonusValueCalculator? GetCalculator(string calculatorId);
}
