/*
 * Finds the rune shard resource that belongs to a phase record. The record's resource id is tried
 * first and its base name second.
 */
using Tessary.Api.Records;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Wonders;

public static class RunesResourceTypeConversion
{
    /// <summary>Returns the kind of rune shards for the ancient wonder in the record.</summary>
    public static ResourceType? GetResourceType(AbstractPhaseVO vo)
    {
        // An id that matches no resource type isn't an error here: the lookup goes on with the
        // base name.
        if (!string.IsNullOrEmpty(vo.resourceId) && ResourceType.GetResourceTypeForString(vo.resourceId) is { } named)
            return named;
        if (!string.IsNullOrEmpty(vo.entityBaseName))
            return ResourceType.GetRuneShardResourceType(vo.entityBaseName);
        // Reached only if the base name is empty and the resource id is empty or unknown. The
        // caller gets null after the report.
        ErrorTracking.RecordException(
            "RuneShardTypeNotFound",
            $"The ResourceType for runeshard with entitybasename {vo.entityBaseName} and resourceid {vo.resourceId} was null.");
        return null;
    }
}
