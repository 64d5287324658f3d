namespace Tessary.Client.Engine.Device;

/// <summary>Asks the player whether to leave the game, and ends the program if the answer is yes.</summary>
public sealed class ShowExitGamePromptCommand : Command;
