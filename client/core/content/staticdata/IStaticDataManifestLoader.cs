namespace Tessary.Client.Core.Content.StaticData;

public interface IStaticDataManifestLoader
{
    /// <summary>Starts the manifest's controllers, one a frame; does nothing for a manifest that has been started.</summary>
    void StartLoading(IStaticDataManifest manifest);

    void StartLoading(IEnumerable<IStaticDataManifest> manifests);

    /// <summary>Starts no further controller and forgets every manifest. Loads under way run on.</summary>
    void AbortLoading();
}
