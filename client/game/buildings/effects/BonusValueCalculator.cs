namespace Tessary.Client.Game.Buildings.Effects;

/// <summary>One way to derive the number that is shown for an effect.</summary>
public delegate float BonusValueCalculator(IEffectConfig effect, int level, bool isUpgrade, int stage);
