/*
 * Finds the sprites for a technology's icon, progress bar and name. Callers must handle null.
 */
namespace Tessary.Client.Game.Research.Tree;

public interface ITechTreeSpriteResolver
{
    Sprite? GetTechnologyIcon(ITechTreeTechnology technology);

    Sprite? GetProgressBarBackground(ITechTreeTechnology technology);

    Sprite? GetTechNameBackground(ITechTreeTechnology technology);
}
