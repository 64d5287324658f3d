namespace Tessary.Client.Game.Buildings.Effects;

/// <summary>One effect of a building, ready to be shown.</summary>
public interface IBonus
{
    int EffectConfigId { get; }

    /// <summary>For comparing levels only: see <see cref="IBonusValueFormattingProvider.ParsedValue"/>.</summary>
    float Value { get; }

    string FormattedValue { get; }

    /// <summary>Of the next level; 0 when that is not shown.</summary>
    float NextValue { get; }

    string? FormattedNextValue { get; }
    string Name { get; }
    bool IsBoosted { get; }
    Sprite? Icon { get; }
}
