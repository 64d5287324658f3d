/*
 * Ties the dialog constant for the active effect tooltip to an IEffect parameter.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Buildings.Effects;

namespace Tessary.Client.Game.Spire.Cauldron;

public sealed class CauldronActiveEffectTooltip() : BaseTooltipWithParam<IEffect>(DialogConstants.CauldronActiveEffectTooltip);
