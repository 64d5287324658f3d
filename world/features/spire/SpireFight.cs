namespace Tessary.World.Features;

/// <summary>A battle against several waves of enemies, saved after each wave that the player has won.</summary>
/// <param name="Army">The squads with their remaining troops, in the same order as in the outcome.</param>
/// <param name="Outcome">The result of the last wave, which is sent again if the client starts anew.</param>
internal sealed record SpireFight(int Id, int Wave, List<SpireSquad> Army, string Outcome);

internal sealed record SpireSquad(string Unit, int Size);
