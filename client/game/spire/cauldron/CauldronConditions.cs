using Tessary.Client.Game.City.Behaviors;
using Tessary.Client.Game.Research.Features;

namespace Tessary.Client.Game.Spire.Cauldron;

/// <summary>Defines when the academy's window shows the cauldron.</summary>
public sealed class CauldronConditions : BuildingConditions
{
    protected override void AddConditions() =>
        BuiltWith("MagicAcademy/has-cauldron", FeatureId.CAULDRON);
}
