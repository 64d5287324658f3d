namespace Tessary.World.Features;

/// <param name="Number">From 1, by which the player knows it.</param>
/// <param name="Level">How often it was won.</param>
/// <param name="Due">When it opens again, in Unix seconds.</param>
internal sealed record TournamentProvince(int Column, int Row, int Number, int Level, long Due)
{
    public const int MaxLevel = 6;

    public bool IsFinished => Level >= MaxLevel;

    public int SecondsLeft(City city) => IsFinished || Timeline.HasCome(Due, city.Now) ? 0 : (int)(Due - city.Now);
}
