/*
 * Bundles one effect with a list of others for a tooltip; equality compares the list by reference.
 */
using Tessary.Client.Game.Model.Effects;

namespace Tessary.Client.Game.Model.Provisions;

public sealed record ProsperityRequirementFactorTooltipParam(
    IEffect ProsperityRequirementFactorEffect, IReadOnlyList<IEffect> PortalBoostIncreaseEffects);
