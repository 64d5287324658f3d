namespace Tessary.Client.Core.Libraries.Localization.Components;

/// <summary>A key with its plural count and parameters. Every change, and every change of language, updates it.</summary>
public class LocalizedText : Component, ILocalizedComponent
{
    private string key = "";
    private int pluralCount;
    private object?[]? parameters;

    /// <summary>Raised after every update.</summary>
    public event Action? OnLocalizedTextChanged;

    public string Key
    {
        get => key;
        set => Set(value, pluralCount, parameters);
    }

    public int PluralCount
    {
        get => pluralCount;
        set => Set(key, value, parameters);
    }

    public void SetParameters(params object?[]? values) => Set(key, pluralCount, values);

    public void Set(string key, object?[]? parameters) => Set(key, 0, parameters);

    public void Set(string key, int pluralCount, object?[]? parameters)
    {
        this.key = key;
        this.pluralCount = pluralCount;
        this.parameters = parameters;
        UpdateComponent();
    }

    public string GetTranslatedText() => parameters is null
        ? LocalizationService.Instance.GetText(key, pluralCount)
        : LocalizationService.Instance.GetText(key, parameters, pluralCount);

    public virtual void UpdateComponent() => OnLocalizedTextChanged?.Invoke();

    protected override void OnStart() => UpdateComponent();
}
