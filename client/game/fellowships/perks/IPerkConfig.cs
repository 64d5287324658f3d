namespace Tessary.Client.Game.Fellowships.Perks;

public interface IPerkConfig
{
    string Id { get; }

    /// <summary>The place of its card.</summary>
    int Order { get; }

    string Name { get; }

    string Description { get; }

    int MaxLevel { get; }
}
