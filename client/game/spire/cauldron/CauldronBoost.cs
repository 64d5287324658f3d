namespace Tessary.Client.Game.Spire.Cauldron;

/// <summary>What the player adds to a brew for a better chance of a critical result, and stronger and longer effects.</summary>
public readonly record struct CauldronBoost(int SpellFragmentAmount, int PremiumBoostAmount);
