namespace Tessary.World.Features;

/// <summary>A reward that gives the player the same amount of a resource each day.</summary>
/// <param name="Next">When the next part is due, in Unix seconds.</param>
internal sealed record Allowance(string Resource, int Amount, int DaysLeft, long Next);
