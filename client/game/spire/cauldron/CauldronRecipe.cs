namespace Tessary.Client.Game.Spire.Cauldron;

/// <summary>What the player has put into the cauldron.</summary>
public sealed class CauldronRecipe;
