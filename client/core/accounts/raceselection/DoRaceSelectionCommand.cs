namespace Tessary.Client.Core.Accounts.RaceSelection;

/// <summary>Founds the player's city in the current world.</summary>
public sealed class DoRaceSelectionCommand : Command<Race>;
