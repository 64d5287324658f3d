using Tessary.Client.Game.City.Behaviors;
using Tessary.Client.Game.Research.Features;

namespace Tessary.Client.Game.Spire.Cauldron;

/// <summary>Whether the academy has a cauldron.</summary>
public sealed class CauldronConditions : BuildingConditions
{
    protected override void AddConditions() =>
        BuiltWith("MagicAcademy/has-cauldron", FeatureId.CAULDRON);
}
