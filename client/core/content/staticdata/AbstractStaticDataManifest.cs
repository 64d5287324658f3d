using Tessary.Client.Core.Accounts;

namespace Tessary.Client.Core.Content.StaticData;

/// <summary>
/// A list of static data files with their hashes. It also holds the controllers that load these files, in order, and keeps the
/// loaded rows until they have been applied to the models.
/// </summary>
public interface IStaticDataManifest : IEnumerable<StaticDataController>
{
    Market Market { get; }

    /// <summary>Whether the rows of all controllers have been loaded.</summary>
    bool IsStaticDataDownloaded { get; }

    string? GetHashFor(StaticDataConfiguration configuration);

    bool IsConfigurationAvailable(StaticDataConfiguration configuration);

    string GetCdnUrl();

    /// <summary>
    /// The folder of this manifest's files on the content network. Null or empty if they have no separate folder.
    /// </summary>
    string? GetNamespace();

    /// <summary>Does nothing if the controller has already been added.</summary>
    void AddStaticDataController(StaticDataController controller);

    List<T>? GetStaticDataVOs<T>(Type controllerType);

    void SetStaticDataVOs<T>(Type controllerType, List<T> rows);

    void ClearStaticDataVOs();
}

public abstract class AbstractStaticDataManifest : IStaticDataManifest
{
    private readonly List<StaticDataController> staticDataControllers = [];
    private readonly Dictionary<Type, object> staticDataVOs = [];

    public abstract Market Market { get; }

    public bool IsStaticDataDownloaded
    {
        get
        {
            foreach (var controller in staticDataControllers)
            {
                if (!staticDataVOs.ContainsKey(controller.GetType()))
                    return false;
            }

            return true;
        }
    }

    public abstract string? GetHashFor(StaticDataConfiguration configuration);

    public abstract string GetCdnUrl();

    public abstract string? GetNamespace();

    public bool IsConfigurationAvailable(StaticDataConfiguration configuration) =>
        !string.IsNullOrEmpty(GetHashFor(configuration));

    public void AddStaticDataController(StaticDataController controller)
    {
        if (!staticDataControllers.Contains(controller))
            staticDataControllers.Add(controller);
    }

    public List<T>? GetStaticDataVOs<T>(Type controllerType) => staticDataVOs.GetValueOrDefault(controllerType) as List<T>;

    public void SetStaticDataVOs<T>(Type controllerType, List<T> rows) => staticDataVOs[controllerType] = rows;

    public void ClearStaticDataVOs() => staticDataVOs.Clear();

    public IEnumerator<StaticDataController> GetEnumerator() => staticDataControllers.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
