/*
 * Groups goods into categories, whose declaration order is the first sort key of
 * ResourceConfiguration.
 */
namespace Tessary.Client.Game.Resources;

public enum ResourceCategory
{
    NONE,
    COMMON,
    SENTIENT,
    ASCENDED,
}
