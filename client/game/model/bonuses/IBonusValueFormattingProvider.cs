/*
 * Turns a number into display text, using a format id such as IEffectMetaData.Format holds; both
 * configs may be null.
 */
using Tessary.Client.Game.Model.Effects;

namespace Tessary.Client.Game.Model.Bonuses;

public interface IBonusValueFormattingProvider
{
    /// <summary>Empty for an unknown format.</summary>
    string Format(string formatId, float value, ICityEntityConfig? entityConfig, IEffectConfig? effectConfig);
}
