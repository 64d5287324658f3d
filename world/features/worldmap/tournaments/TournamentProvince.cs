namespace Tessary.World.Features;

/// <param name="Number">The number that players see on the province.</param>
/// <param name="Level">How often the player has won the province.</param>
/// <param name="Due">When the province opens again, in Unix seconds.</param>
internal sealed record TournamentProvince(int Column, int Row, int Number, int Level, long Due)
{
    public const int MaxLevel = 6;

    public bool IsFinished => Level >= MaxLevel;

    public int SecondsLeft(City city) => IsFinished || Timeline.HasCome(Due, city.Now) ? 0 : (int)(Due - city.Now);
}
