/*
 * Passes the levels of the static data component to the manipulator, which replaces all levels
 * held so far and accepts null.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Content.StaticData.Components;

namespace Tessary.Client.Game.Events.SeasonPass;

public sealed class SeasonPassLevelsStaticDataHandler(ISeasonPassLevelModelDataManipulator model)
    : PostStartupStaticDataHandler<SeasonPassLevelsComponentVO>
{
    protected override void HandlePostStartup(SeasonPassLevelsComponentVO component) => model.SetLevels(component.levels);
}
