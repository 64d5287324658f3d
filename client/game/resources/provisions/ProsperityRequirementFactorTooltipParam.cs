/*
 * Tooltip payload that pairs one requirement factor effect with several boost effects.
 */
using Tessary.Client.Game.Buildings.Effects;

namespace Tessary.Client.Game.Resources.Provisions;

public sealed record ProsperityRequirementFactorTooltipParam(
    IEffect ProsperityRequirementFactorEffect, IReadOnlyList<IEffect> PortalBoostIncreaseEffects);
