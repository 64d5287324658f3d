/*
 * Carries no data: ProvisionResourcesModel fires it after storing the player's choice, so
 * listeners read the new value from the model.
 */
namespace Tessary.Client.Game.Resources.Provisions;

public sealed class HUDProvisionResourceSelectedSignal : Signal<HUDProvisionResourceSelectedSignal>;
