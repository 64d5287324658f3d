namespace Tessary.World.Features;

/// <summary>A reward that is paid in daily parts. The player gets the amount on each of the remaining days.</summary>
/// <param name="Next">When the next part is due, in Unix seconds.</param>
internal sealed record Allowance(string Resource, int Amount, int DaysLeft, long Next);
