/*
 * Pairs the dialog key of the pet effect tooltip with the parameter it takes: an entity id and an
 * optional effect config.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Buildings.Effects;

namespace Tessary.Client.Game.Buildings.Evolving;

public readonly record struct PetEffectTooltipParam(int CityEntityId, IEffectConfig? PetEffectConfig);

public sealed class PetEffectTooltip() : BaseTooltipWithParam<PetEffectTooltipParam>(DialogConstants.PetEffectTooltip);
