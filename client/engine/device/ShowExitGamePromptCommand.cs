namespace Tessary.Client.Engine.Device;

/// <summary>Asks whether to leave the game, and ends the program on a yes.</summary>
public sealed class ShowExitGamePromptCommand : Command;
