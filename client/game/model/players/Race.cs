namespace Tessary.Client.Game.Model.Players;

/// <summary>A people of the game, compared by identity.</summary>
public sealed class Race
{
    public static readonly Race None = new("none"), Humans = new("humans"), Elves = new("elves");

    private readonly string raceId;

    private Race(string raceId) => this.raceId = raceId;

    public string GetRaceId() => raceId;

    public override string ToString() => raceId;
}
