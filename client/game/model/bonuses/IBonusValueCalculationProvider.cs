/*
 * Turns an effect config and level into a number, using a calculator id such as
 * IEffectMetaData.Calculator holds.
 */
using Tessary.Client.Game.Model.Effects;

namespace Tessary.Client.Game.Model.Bonuses;

public interface IBonusValueCalculationProvider
{
    /// <summary>0 for an unknown calculator.</summary>
    float Calculate(string calculatorId, IEffectConfig effectConfig, int level, bool isUpgrade, int stageLevel);
}
