namespace Tessary.World.Features;

/// <param name="Orbs">The orbs of the whole fellowship.</param>
internal sealed record SpireResult(int Round, int Orbs, int Participants, int Members, List<Reward> Rewards);
