namespace Tessary.Client.Core.Content.StaticData;

/// <summary>Loads one file and brings it to its model; derive from <see cref="StaticDataController{TVO}"/>.</summary>
public abstract class StaticDataController
{
    public abstract StaticDataConfiguration Configuration { get; }

    /// <summary>False from the start of a load until the model has been set up, be it in vain.</summary>
    public bool IsConfigModelInitialized { get; protected set; }

    /// <summary>Puts the file's rows into the manifest, from the disk cache or else from the content network.</summary>
    public abstract void StartLoading(IStaticDataManifest manifest);

    /// <summary>Empties the model and fills it with the manifest's rows. Failures are reported, not thrown.</summary>
    public abstract void SetupConfigModel(IStaticDataManifest manifest);

    /// <summary>Changes the rows of the first manifest by those of the second. Failures are reported, not thrown.</summary>
    public abstract void PatchManifestDiff(IStaticDataManifest staticDataManifest, IStaticDataManifest staticDataDiffManifest);

    public bool IsAvailable(IStaticDataManifest manifest) => manifest.IsConfigurationAvailable(Configuration);

    public override string ToString() => GetType().Name;
}
