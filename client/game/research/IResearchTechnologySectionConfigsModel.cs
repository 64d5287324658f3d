/*
 * Looks up a research section by index; the result can be null.
 */
namespace Tessary.Client.Game.Research;

public interface IResearchTechnologySectionConfigsModel
{
    ITechTreeTechnologySectionConfig? GetResearchTechnologySectionConfigByIndex(int index);
}
