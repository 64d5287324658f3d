/*
 * Takes the season pass levels in the form of API records.
 */
using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.SeasonPass;

[Unbuilt]
public interface ISeasonPassLevelModelDataManipulator
{
    void SetLevels(List<SeasonPassLevelVO> levelVos);
}
