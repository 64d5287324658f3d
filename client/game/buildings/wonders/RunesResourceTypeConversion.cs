using Tessary.Api.Records;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Wonders;

public static class RunesResourceTypeConversion
{
    /// <summary>
    /// Returns the kind of rune shards that the record names. If the record names none, returns the kind for the ancient wonder
    /// that the record describes.
    /// </summary>
    public static ResourceType? GetResourceType(AbstractPhaseVO vo)
    {
        if (!string.IsNullOrEmpty(vo.resourceId) && ResourceType.GetResourceTypeForString(vo.resourceId) is { } named)
            return named;
        if (!string.IsNullOrEmpty(vo.entityBaseName))
            return ResourceType.GetRuneShardResourceType(vo.entityBaseName);
        ErrorTracking.RecordException(
            "RuneShardTypeNotFound",
            $"The ResourceType for runeshard with entitybasename {vo.entityBaseName} and resourceid {vo.resourceId} was null.");
        return null;
    }
}
