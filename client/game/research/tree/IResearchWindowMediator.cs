/*
 * Receives the technology to present, and shows or hides the window for it.
 */
namespace Tessary.Client.Game.Research.Tree;

public interface IResearchWindowMediator
{
    void InitWithParam(ITechTreeTechnology technology);

    void Show();

    void Hide();
}
