namespace Tessary.Client.Core.Frame.Support;

/// <summary>Opens the player's own support page.</summary>
public sealed class SupportViewShowCommand : Command;
