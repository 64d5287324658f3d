namespace Tessary.Client.Game.Research.Tree;

/// <summary>The panel of one technology, which slides in over the tree.</summary>
public interface IResearchManager
{
    /// <summary>Loads the panel on first use. A technology behind a closed gate hides it.</summary>
    void Open(ITechTreeTechnology technology);

    void Hide();

    void UnloadWindow();
}
