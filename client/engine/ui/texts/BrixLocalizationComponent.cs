using Tessary.Client.Core.Libraries.Localization.Components;

namespace Tessary.Client.Engine.Ui.Texts;

/// <summary>Translates labels. In a development build, the colour of a label can show whether its key is known.</summary>
public sealed class BrixLocalizationComponent : MultiLocalizationComponent<BrixEngineTextEntry>;
