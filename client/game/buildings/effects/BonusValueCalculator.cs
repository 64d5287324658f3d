namespace Tessary.Client.Game.Buildings.Effects;

/// <summary>Calculates the number that is shown for an effect.</summary>
public delegate float BonusValueCalculator(IEffectConfig effect, int level, bool isUpgrade, int stage);
