namespace Tessary.World.Features;

/// <summary>The state of a battle between two of its waves.</summary>
/// <param name="Army">The squads that fought the last wave, in the same order, with the troops that are left.</param>
/// <param name="Outcome">What the client was told of the last wave, so that it can be told again.</param>
internal sealed record SpireFight(int Id, int Wave, List<SpireSquad> Army, string Outcome);

internal sealed record SpireSquad(string Unit, int Size);
