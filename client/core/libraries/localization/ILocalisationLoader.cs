namespace Tessary.Client.Core.Libraries.Localization;

public interface ILocalisationLoader
{
    /// <summary>Fetches the table and calls one of the two, at once or later.</summary>
    void LoadLocalisationData(Locale locale, Action<LocalizationDataCollection> onLoaded, Action? onFailed);
}
