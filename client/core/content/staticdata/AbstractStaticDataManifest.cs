using Tessary.Client.Core.Accounts;

namespace Tessary.Client.Core.Content.StaticData;

/// <summary>
/// A set of file hashes, the controllers that load from it in their order, and their rows until those are applied.
/// </summary>
public interface IStaticDataManifest : IEnumerable<StaticDataController>
{
    Market Market { get; }

    /// <summary>Whether every controller has delivered its rows.</summary>
    bool IsStaticDataDownloaded { get; }

    string? GetHashFor(StaticDataConfiguration configuration);

    bool IsConfigurationAvailable(StaticDataConfiguration configuration);

    string GetCdnUrl();

    /// <summary>The folder of its files on the content network, if they have one.</summary>
    string? GetNamespace();

    /// <summary>Does nothing for a controller that is there already.</summary>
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
