namespace Tessary.Client.Game.Model.Resources;

/// <summary>Asks the server for the current amounts at once.</summary>
public sealed class ResourceRefreshCommand : Command;
