/*
 * Carries the resource type picked for the HUD.
 */
namespace Tessary.Client.Game.Resources.Provisions;

public sealed class SelectHUDProvisionResourceCommand : Command<ResourceType>;
