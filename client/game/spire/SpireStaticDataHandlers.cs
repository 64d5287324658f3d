using Tessary.Api.Records;
using Tessary.Client.Core.Content.StaticData.Components;

namespace Tessary.Client.Game.Spire;

public sealed class SpireCrystalsStaticDataHandler(ISpireManipulator model)
    : PostStartupStaticDataHandler<SpireCrystalRewardsComponentVO>
{
    protected override void HandlePostStartup(SpireCrystalRewardsComponentVO component) =>
        model.AddSpireCrystal(component.mapId, component.crystals);
}

public sealed class SpireLevelsStaticDataHandler(ISpireManipulator model) : StaticDataHandler<SpireLevelsComponentVO>
{
    protected override void Handle(SpireLevelsComponentVO component) => model.AddMapLevels(component.levels);
}

public sealed class SpireMapPointStaticDataHandler(ISpireManipulator model) : StaticDataHandler<SpireMapComponentVO>
{
    protected override void Handle(SpireMapComponentVO component) => component.points?.ForEach(model.AddMapPoint);
}

public sealed class SpireItemStaticDataHandler(ISpireManipulator model) : StaticDataHandler<SpireItemComponentVO>
{
    protected override void Handle(SpireItemComponentVO component) => model.AddSpireItem(component.subtype, component.itemId);
}

/// <summary>Ignores the component, which the client does not need. Without a handler, a warning would be logged.</summary>
public sealed class SpireMysteryChestsStaticDataHandler : StaticDataHandler<SpireMysteryChestsComponentVO>
{
    protected override void Handle(SpireMysteryChestsComponentVO component)
    {
    }
}

/// <summary>Ignores the component, which the client does not need. Without a handler, a warning would be logged.</summary>
public sealed class SpireWaypointsStaticDataHandler : StaticDataHandler<SpireWaypointsComponentVO>
{
    protected override void Handle(SpireWaypointsComponentVO component)
    {
    }
}
