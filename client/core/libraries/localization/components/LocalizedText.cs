namespace Tessary.Client.Core.Libraries.Localization.Components;

/// <summary>
/// The key, plural count and parameters of a translated text. <see cref="UpdateComponent"/> runs whenever one of them or the
/// language changes.
/// </summary>
public class LocalizedText : Component, ILocalizedComponent
{
    private string key = "";
    private int pluralCount;
    private object?[]? parameters;

    /// <summary>Raised at the end of <see cref="UpdateComponent"/>.</summary>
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
