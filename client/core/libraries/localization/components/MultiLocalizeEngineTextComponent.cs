/*
 * Closes the generic component over EngineTextEntry, so its entries write to Text labels.
 */
namespace Tessary.Client.Core.Libraries.Localization.Components;

public sealed class MultiLocalizeEngineTextComponent : MultiLocalizationComponent<EngineTextEntry>;
