namespace Tessary.Client.Game.Events;

public interface ICurrencyEventConfigDataProvider
{
    /// <summary>The config of the event theme with this id. For an unknown id, reports an error and returns null.</summary>
    CurrencyEventConfig? GetEventConfig(string id);

    bool IsInitialized();
}

public interface ICurrencyEventConfigModelSetter
{
    /// <summary>Does nothing if there is already a config with the same id.</summary>
    void AddConfig(CurrencyEventConfig config);
}

public sealed class CurrencyEventConfigModel
    : InvalidatableModel, ICurrencyEventConfigModelSetter, ICurrencyEventConfigDataProvider
{
    private readonly Dictionary<string, CurrencyEventConfig> configs = [];

    public void AddConfig(CurrencyEventConfig config) => configs.TryAdd(config.Id, config);

    public CurrencyEventConfig? GetEventConfig(string id)
    {
        if (configs.TryGetValue(id, out var config))
            return config;
        ErrorTracking.RecordException(
            "MissingEventConfig", $"EventConfig for id {id} not found. Available keys: {string.Join(", ", configs.Keys)}");
        return null;
    }

    public bool IsInitialized() => configs.Count > 0;

    public override void Invalidate() => configs.Clear();
}
