namespace Tessary.Client.Core.Phones.Attribution;

/// <summary>
/// The desktop's side of install attribution, which only phone stores offer: it keeps what it is told and sends nothing. A
/// service that does send overrides the three methods for it.
/// </summary>
public class AttributionService
{
    private readonly Dictionary<string, string?> globalProperties = [];

    /// <summary>
    /// A link of the service was opened: the link, the text that came through with it, and whether it waited for the
    /// installation.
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
