namespace Tessary.Client.Core.Content.Manifests;

/// <summary>Says when a group of bundles is downloaded. The manifests contain these numbers, so they must not change.</summary>
public enum BundleConfigStrategy
{
    FORCED = 0,
    EVENT = 1,
    OPTIONAL = 2,
    INCLUDED = 3,
    NO_MANIFEST = 4,
    SPIRE = 5,
    SEASON = 6,
    CAULDRON = 7,
    REQUIRED = 8,
    OFFER = 9,
}
