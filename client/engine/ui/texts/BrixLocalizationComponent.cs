using Tessary.Client.Core.Libraries.Localization.Components;

namespace Tessary.Client.Engine.Ui.Texts;

/// <summary>Translates labels; in a developer's build their colour tells whether their keys are known.</summary>
public sealed class BrixLocalizationComponent : MultiLocalizationComponent<BrixEngineTextEntry>;
