namespace Tessary.Client.Game.Spire.Cauldron;

/// <summary>Asks the server which potions work now.</summary>
[Unbuilt]
public sealed class GetCauldronPotionEffectsCommand : Command;
