/*
 * Holds one resource's icon, name and cost, compared by value.
 */
namespace Tessary.Client.Game.Spire.Cauldron.Donations;

public readonly record struct ResourceDonationDropdownViewOption(Sprite? ResourceSprite, string ResourceName, int Cost);
