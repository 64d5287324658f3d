/*
 * Ties the active-effect dialog constant to a tooltip that takes an IEffect as its parameter.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Model.Effects;

namespace Tessary.Client.Game.Spire.Cauldron.Tooltips;

public sealed class CauldronActiveEffectTooltip() : BaseTooltipWithParam<IEffect>(DialogConstants.CauldronActiveEffectTooltip);
