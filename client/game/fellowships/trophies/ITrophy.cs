namespace Tessary.Client.Game.Fellowships.Trophies;

/// <summary>How often a fellowship has reached a level.</summary>
public interface ITrophy
{
    string Id { get; }

    int Amount { get; }
}
