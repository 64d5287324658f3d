namespace Tessary.World.Features;

/// <summary>Whom a player has helped, and when, in Unix seconds.</summary>
internal sealed class HelpGiven
{
    public Dictionary<int, long> To { get; set; } = [];
}
