namespace Tessary.Client.Core.Libraries.Localization;

/// <summary>Holds the localisation service for code without injection.</summary>
public static class LocalizationService
{
    /// <summary>Starts with the game's formatter and converter, so that English shows even before any table is loaded.</summary>
    public static ILocalizationService Instance => Stage.Current.Get<State>().Service;

    public static void SetLocalizationServiceImplementation(ILocalizationService service) =>
        Stage.Current.Get<State>().Service = service;

    private sealed class State
    {
        public State() => Service.SetConverter(new BrixLocalizationValueFormatter(), new BrixLocalizationConverter());

        public ILocalizationService Service { get; set; } = new CoreLocalizationService();
    }
}
