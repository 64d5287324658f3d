namespace Tessary.Client.Core.Libraries.Localization;

public interface ILocalisationLoader
{
    /// <summary>
    /// Loads the texts of a language, and then calls one of the two callbacks. This can happen before the method returns.
    /// </summary>
    void LoadLocalisationData(Locale locale, Action<LocalizationDataCollection> onLoaded, Action? onFailed);
}
