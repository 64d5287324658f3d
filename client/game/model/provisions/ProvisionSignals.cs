/*
 * Announces a new HUD selection without its type, which listeners must read for themselves.
 */
namespace Tessary.Client.Game.Model.Provisions;

public sealed class HUDProvisionResourceSelectedSignal : Signal<HUDProvisionResourceSelectedSignal>;
