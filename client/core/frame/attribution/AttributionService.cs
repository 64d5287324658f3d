namespace Tessary.Client.Core.Frame.Attribution;

/// <summary>
/// The desktop's side of install attribution, which only phone stores offer: it keeps what it is told and sends nothing.
/// </summary>
public sealed class AttributionService
{
    private readonly Dictionary<string, string?> globalProperties = [];

    public bool IsInitialized { get; private set; }

    /// <summary>Whether the player has refused to be tracked.</summary>
    public bool IsTrackingStopped { get; set; }

    public IReadOnlyDictionary<string, string?> GlobalProperties => globalProperties;

    public void SetGlobalProperty(string key, string? value, bool overrideExisting)
    {
        if (overrideExisting || !globalProperties.ContainsKey(key))
            globalProperties[key] = value;
    }

    public void Init() => IsInitialized = true;
}
