namespace Tessary.Client.Core.Libraries.Localization;

/// <summary>Loads the texts that ship with the program, so it never has to wait for a download.</summary>
public sealed class ResourcesLocalisationLoader : ILocalisationLoader
{
    public void LoadLocalisationData(Locale locale, Action<LocalizationDataCollection> onLoaded, Action? onFailed)
    {
        if ((LocalizationSettings.Instance ?? new()).LoadTable(locale.ToString()) is { } table)
            onLoaded(table);
        else
            onFailed?.Invoke();
    }
}
