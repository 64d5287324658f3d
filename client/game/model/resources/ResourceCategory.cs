/*
 * Sorts resources into categories, as IRelicsModelDataProvider.GetBoostType does; NONE is the
 * default, 0.
 */
namespace Tessary.Client.Game.Model.Resources;

public enum ResourceCategory
{
    NONE,
    COMMON,
    SENTIENT,
    ASCENDED,
}
