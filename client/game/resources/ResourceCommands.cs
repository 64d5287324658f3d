namespace Tessary.Client.Game.Resources;

/// <summary>Requests the player's current resources from the server.</summary>
public sealed class ResourceRefreshCommand : Command;
