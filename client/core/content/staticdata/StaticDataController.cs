namespace Tessary.Client.Core.Content.StaticData;

/// <summary>Loads a file of static data and fills a model with it. Derive from <see cref="StaticDataController{TVO}"/>.</summary>
public abstract class StaticDataController
{
    public abstract StaticDataConfiguration Configuration { get; }

    /// <summary>Whether the model has been set up, even with errors, since the last <see cref="StartLoading"/>.</summary>
    public bool IsConfigModelInitialized { get; protected set; }

    /// <summary>
    /// Loads the file's rows from the disk cache or the content network. The manifest object keeps them until the model is
    /// filled.
    /// </summary>
    public abstract void StartLoading(IStaticDataManifest manifest);

    /// <summary>Empties the model and fills it with the manifest's rows. Failures are reported, not thrown.</summary>
    public abstract void SetupConfigModel(IStaticDataManifest manifest);

    /// <summary>Updates the rows of the first manifest with those of the second. Failures are reported, not thrown.</summary>
    public abstract void PatchManifestDiff(IStaticDataManifest staticDataManifest, IStaticDataManifest staticDataDiffManifest);

    public bool IsAvailable(IStaticDataManifest manifest) => manifest.IsConfigurationAvailable(Configuration);

    public override string ToString() => GetType().Name;
}
