/*
 * Supplies a list of entity ids for one resource category and section.
 */
using Tessary.Client.Game.Model.Resources;

namespace Tessary.Client.Game.City.Hints;

public interface IPremiumBuildingHintConfigModelGetter
{
    /// <summary>The better ones last.</summary>
    List<string> GetEntityIds(ResourceType category, int section);
}
