/*
 * Carries the language to switch to; LocalizationAssetsController.ChangeLanguage handles it.
 */
namespace Tessary.Client.Core.Content.Localization;

public sealed class ChangeLanguageCommand : Command<Locale>;
