namespace Tessary.World.Features;

/// <summary>So much of something on each of the days that are left.</summary>
/// <param name="Next">When the next share comes.</param>
internal sealed record Allowance(string Resource, int Amount, int DaysLeft, long Next);
