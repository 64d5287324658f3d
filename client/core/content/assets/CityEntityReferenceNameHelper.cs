/*
 * Builds preview picture names by putting a fixed prefix and suffix around a reference name:
 * `house` gives `baseFrame_house_100`.
 */
namespace Tessary.Client.Core.Content.Assets;

public static class CityEntityReferenceNameHelper
{
    public const string STATIC_IMAGE_PREFIX = "baseFrame_";
    public const string STATIC_IMAGE_SUFFIX = "_100";

    /// <summary>The asset name of a building's preview picture.</summary>
    public static string GetPreviewImageName(string cityEntityReferenceName) =>
        STATIC_IMAGE_PREFIX + cityEntityReferenceName + STATIC_IMAGE_SUFFIX;
}
