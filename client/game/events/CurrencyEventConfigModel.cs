namespace Tessary.Client.Game.Events;

public interface ICurrencyEventConfigDataProvider
{
    /// <summary>A missing one is reported.</summary>
    CurrencyEventConfig? GetEventConfig(string id);

    bool IsInitialized();
}

public interface ICurrencyEventConfigModelSetter
{
    /// <summary>One that is there already wins.</summary>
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
