/*
 * Requests a refresh of the effects; the command carries no data.
 */
namespace Tessary.Client.Game.Model.Effects;

public sealed class RefreshEffectsCommand : Command;
