/*
 * Passes the component's level list unchanged to the season pass level model, from the
 * post-startup hook of its base class instead of Handle.
 */
using Tessary.Client.Core.Api.Records;
using Tessary.Client.Game.Events.SeasonPass;

namespace Tessary.Client.Core.Content.StaticData.Components.Handlers;

public sealed class SeasonPassLevelsStaticDataHandler(ISeasonPassLevelModelDataManipulator model)
    : PostStartupStaticDataHandler<SeasonPassLevelsComponentVO>
{
    protected override void HandlePostStartup(SeasonPassLevelsComponentVO component) => model.SetLevels(component.levels);
}
