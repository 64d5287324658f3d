/*
 * Wires up localization: which class fires each signal, which method handles the language command
 * and which class stands behind each interface.
 */
namespace Tessary.Client.Core.Content.Localization;

public sealed class LocalizationConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals()
    {
        Signal<LocalizationUpdatedSignal>().FiredBy<LocalizationAssetsController>();
        Signal<AvailableLocalizationModelUpdatedSignal>().FiredBy<LocalizationAssetModel>();
    }

    protected override void BindCommands() =>
        Command<ChangeLanguageCommand>().To((LocalizationAssetsController c) => c.ChangeLanguage);

    protected override void BindModels()
    {
        Model<LocalizationAssetBundleProvider>().As<ILocalizationAssetBundleProvider>();
        Model<LocalizationDownloader>().As<ILocalizationDownloader>();
        // Other classes get only the reading interface. The setter is reserved for the controller,
        // so changes to the list of languages have to go through it.
        Model<LocalizationAssetModel>().As<ILocalizationAssetDataProvider>()
            .As<ILocalizationAssetModelSetter>(onlyFor: typeof(LocalizationAssetsController));
    }

    protected override void BindControllers() => Controller<LocalizationAssetsController>();
}
