using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Spire.Cauldron;

public sealed class GetCauldronDataUpdateCommand : Command;

/// <summary>Fills the potion into the player's trophy goblets.</summary>
public sealed class CauldronBrewCommand : Command<CauldronRecipe, CauldronBoost>;

/// <summary>Takes the goblet effect to keep, or 0 where there is no choice, and drinks on.</summary>
public sealed class CauldronConfirmGobletEffectCommand : Command<int>;

public sealed class GetCauldronPotionEffectsCommand : Command;

public sealed class InvestWitchPointsInPotionEffectCommand : Command<IPotionEffect, int>;

public sealed class GetCauldronResourceDonationDataUpdateCommand : Command;

/// <summary>Donates a resource that many times.</summary>
public sealed class CauldronResourceDonationCommand : Command<ResourceType, int>;
