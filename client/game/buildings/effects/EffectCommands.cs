/*
 * Declares a command that carries no data, so its type is the whole message.
 */
namespace Tessary.Client.Game.Buildings.Effects;

public sealed class RefreshEffectsCommand : Command;
