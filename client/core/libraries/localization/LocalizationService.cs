namespace Tessary.Client.Core.Libraries.Localization;

/// <summary>Gives access to the localisation service without dependency injection.</summary>
public static class LocalizationService
{
    /// <summary>
    /// The current service. Until translations are loaded, the default service shows the English text that each key contains.
    /// </summary>
    public static ILocalizationService Instance => Stage.Current.Get<State>().Service;

    public static void SetLocalizationServiceImplementation(ILocalizationService service) =>
        Stage.Current.Get<State>().Service = service;

    private sealed class State
    {
        public State() => Service.SetConverter(new BrixLocalizationValueFormatter(), new BrixLocalizationConverter());

        public ILocalizationService Service { get; set; } = new CoreLocalizationService();
    }
}
