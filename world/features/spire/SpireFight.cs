namespace Tessary.World.Features;

/// <summary>A battle of several waves, between two of them.</summary>
/// <param name="Army">Who fought the last wave and is left, by their places in it.</param>
/// <param name="Outcome">What the client was told of the last wave, to be told again.</param>
internal sealed record SpireFight(int Id, int Wave, List<SpireSquad> Army, string Outcome);

internal sealed record SpireSquad(string Unit, int Size);
