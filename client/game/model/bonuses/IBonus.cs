namespace Tessary.Client.Game.Model.Bonuses;

/// <summary>One effect of a building, ready to be shown.</summary>
public interface IBonus
{
    int EffectConfigId { get; }

    string FormattedValue { get; }

    string? Name { get; }

    Sprite? Icon { get; }
}
