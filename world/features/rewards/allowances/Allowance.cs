namespace Tessary.World.Features;

/// <summary>A reward of which the player gets a share on each of the days that are left.</summary>
/// <param name="Next">When the next share comes.</param>
internal sealed record Allowance(string Resource, int Amount, int DaysLeft, long Next);
