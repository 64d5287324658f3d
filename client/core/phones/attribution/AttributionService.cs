namespace Tessary.Client.Core.Phones.Attribution;

/// <summary>
/// On phones, an attribution service finds out which advertisement led to an installation. Desktops have no such service, so the
/// virtual methods do nothing.
/// </summary>
public class AttributionService
{
    private readonly Dictionary<string, string?> globalProperties = [];

    /// <summary>
    /// Raised when the player has followed an advertising link to the game. The arguments are the link, the text that came with
    /// it, and whether the game had to be installed first.
    /// </summary>
    public event Action<string, string?, bool>? LinkResolved;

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

    public void ResolveLink(string link, string? passthrough, bool isDeferred) =>
        LinkResolved?.Invoke(link, passthrough, isDeferred);

    public virtual void SetCustomUserId(string userId)
    {
    }

    public virtual void SendEvent(string name, IReadOnlyDictionary<string, string> attributes)
    {
    }

    public virtual void ReportRevenue(string eventName, string currency, double amount)
    {
    }
}
