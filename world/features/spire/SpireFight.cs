namespace Tessary.World.Features;

/// <summary>A battle against several waves of enemies, as it is saved after each wave that the player has won.</summary>
/// <param name="Army">The squads that fought the last wave, in the same order, each with the number of troops left.</param>
/// <param name="Outcome">
/// The result of the last wave, as it was sent to the client. It is sent again if the client starts anew.
/// </param>
internal sealed record SpireFight(int Id, int Wave, List<SpireSquad> Army, string Outcome);

internal sealed record SpireSquad(string Unit, int Size);
