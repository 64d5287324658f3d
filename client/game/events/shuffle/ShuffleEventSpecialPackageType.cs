/*
 * Pairs the resource type of a special package with the name of its icon, and finds such a pair by
 * resource name. FromString turns the name into a resource type first and then searches the fixed
 * table, so a valid resource that isn't in the table also counts as unknown.
 */
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Events.Shuffle;

/// <summary>
/// If SpriteName is left empty, ShuffleEventSpriteResolver uses its fallback sprite for this type.
/// </summary>
public sealed record ShuffleEventSpecialPackageType(ResourceType ResourceType, string SpriteName = "")
{
    private static readonly ShuffleEventSpecialPackageType[] AllTypes =
    [
        new(ResourceType.SPECIAL_PACKAGE_DOUBLE_REWARD, "icon_x2"),
        new(ResourceType.SPECIAL_PACKAGE_REVEAL, "icon_reveal"),
        new(ResourceType.SPECIAL_PACKAGE_SHUFFLE, "icon_shuffle"),
    ];

    /// <summary>Returns the special package with this name. For an unknown name, reports an error and returns null.</summary>
    public static ShuffleEventSpecialPackageType? FromString(string? sourceName)
    {
        var resource = ResourceType.GetResourceTypeForString(sourceName);
        var type = Array.Find(AllTypes, type => type.ResourceType == resource);
        if (type is null)
        {
            ErrorTracking.RecordException(
                "UnableToResolveShuffleEventSpecialPackageType",
                $"Unable to resolve ShuffleEventSpecialPackageType: '{sourceName}'");
        }

        return type;
    }
}
