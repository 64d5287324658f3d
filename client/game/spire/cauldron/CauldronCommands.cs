using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Spire.Cauldron;

public sealed class GetCauldronDataUpdateCommand : Command;

/// <summary>Brews a potion and fills it into the player's trophy goblets.</summary>
public sealed class CauldronBrewCommand : Command<CauldronRecipe, CauldronBoost>;

/// <summary>Confirms a goblet's result and drinks the next goblet. The number is the chosen effect's id, or 0 if none.</summary>
public sealed class CauldronConfirmGobletEffectCommand : Command<int>;

public sealed class GetCauldronPotionEffectsCommand : Command;

public sealed class InvestWitchPointsInPotionEffectCommand : Command<IPotionEffect, int>;

public sealed class GetCauldronResourceDonationDataUpdateCommand : Command;

/// <summary>Donates a resource. The second parameter says how many times.</summary>
public sealed class CauldronResourceDonationCommand : Command<ResourceType, int>;
