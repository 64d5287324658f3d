namespace Tessary.Client.Game.Research;

public interface ITechTreeTechnologyConfig
{
    string Id { get; }

    /// <summary>The index of its section.</summary>
    int Section { get; }
}
