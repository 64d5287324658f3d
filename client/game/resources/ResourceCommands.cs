namespace Tessary.Client.Game.Resources;

/// <summary>Asks the server for the current amounts at once.</summary>
public sealed class ResourceRefreshCommand : Command;
