/*
 * Carries the finished numbers, texts and icon of one effect, compared by value.
 */
namespace Tessary.Client.Game.Buildings.Effects;

public sealed record Bonus(
    int EffectConfigId,
    float Value,
    string FormattedValue,
    float NextValue,
    string? FormattedNextValue,
    string Name,
    bool IsBoosted,
    Sprite? Icon) : IBonus;
