/*
 * Gives the different ranking entries a common rank and points.
 */
namespace Tessary.Client.Game.Social.Rankings;

public interface IRanking
{
    int Rank { get; }

    int Points { get; }
}
