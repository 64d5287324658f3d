using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Spire.Cauldron;

public sealed class GetCauldronDataUpdateCommand : Command;

/// <summary>Brews a potion and fills it into the player's trophy goblets.</summary>
public sealed class CauldronBrewCommand : Command<CauldronRecipe, CauldronBoost>;

/// <summary>Sends the player's choice between two potion effects, or 0 if there was nothing to choose.</summary>
public sealed class CauldronConfirmGobletEffectCommand : Command<int>;

public sealed class GetCauldronPotionEffectsCommand : Command;

public sealed class InvestWitchPointsInPotionEffectCommand : Command<IPotionEffect, int>;

public sealed class GetCauldronResourceDonationDataUpdateCommand : Command;

/// <summary>Donates a resource. The second parameter says how many times.</summary>
public sealed class CauldronResourceDonationCommand : Command<ResourceType, int>;
