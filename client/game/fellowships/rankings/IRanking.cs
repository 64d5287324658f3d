namespace Tessary.Client.Game.Fellowships.Rankings;

public interface IRanking
{
    int Rank { get; }

    int Points { get; }
}
