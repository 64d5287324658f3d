/*
 * Names log tags whose settings are looked up under the category Localization.
 */
namespace Tessary.Client.Core.Libraries.Localization;

[LoggerTag]
public enum LocalizationLoggerTags
{
    Localization_Service,
    Localization_Component,
    Localization_Loader,
}
