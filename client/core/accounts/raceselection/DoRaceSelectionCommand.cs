namespace Tessary.Client.Core.Accounts.RaceSelection;

/// <summary>Founds the player's city in the world that is logged into.</summary>
public sealed class DoRaceSelectionCommand : Command<Race>;
