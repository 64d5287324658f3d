/*
 * Asks for a provision resource to be selected for the HUD, and carries its type.
 */
using Tessary.Client.Game.Model.Resources;

namespace Tessary.Client.Game.Model.Provisions;

public sealed class SelectHUDProvisionResourceCommand : Command<ResourceType>;
