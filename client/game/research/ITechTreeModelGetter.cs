/*
 * Gives read access to the research tree's technologies and its sections.
 */
namespace Tessary.Client.Game.Research;

public interface ITechTreeModelGetter
{
    IReadOnlyList<ITechTreeSection> GetSections();

    List<ITechTreeTechnology> GetTechnologies();

    IReadOnlyDictionary<int, ITechTreeSection> GetSectionsByFirstGroupIndex();
}
