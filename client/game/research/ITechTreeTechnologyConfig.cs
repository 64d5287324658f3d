namespace Tessary.Client.Game.Research;

public interface ITechTreeTechnologyConfig
{
    /// <summary>The index of its section.</summary>
    int Section { get; }
}
