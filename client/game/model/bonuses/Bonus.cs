/*
 * Carries the current and the next value, as numbers and as text; IBonus leaves out the numbers
 * and the next value.
 */
namespace Tessary.Client.Game.Model.Bonuses;

public sealed record Bonus(
    int EffectConfigId,
    float Value,
    string FormattedValue,
    float NextValue,
    string? FormattedNextValue,
    string Name,
    bool IsBoosted,
    Sprite? Icon) : IBonus;
