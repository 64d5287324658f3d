namespace Tessary.Client.Core.Libraries.Localization;

/// <summary>Gives access to the localisation service without dependency injection.</summary>
public static class LocalizationService
{
    /// <summary>The current service. The default service shows the English text in a key until translations are loaded.</summary>
    public static ILocalizationService Instance => Stage.Current.Get<State>().Service;

    public static void SetLocalizationServiceImplementation(ILocalizationService service) =>
        Stage.Current.Get<State>().Service = service;

    private sealed class State
    {
        public State() => Service.SetConverter(new BrixLocalizationValueFormatter(), new BrixLocalizationConverter());

        public ILocalizationService Service { get; set; } = new CoreLocalizationService();
    }
}
