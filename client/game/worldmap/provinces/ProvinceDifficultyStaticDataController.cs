/*
 * Turns each static data row into a ProvinceDifficulty and adds it to the model; where ids repeat,
 * the last row wins.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Content.StaticData;

namespace Tessary.Client.Game.WorldMap.Provinces;

public sealed class ProvinceDifficultyStaticDataController(IProvinceDifficultyModelSetter difficulties)
    : StaticDataController<ProvinceDifficultyVO>(StaticDataConfiguration.PROVINCE_DIFFICULTY)
{
    protected override void SetConfigModelInternal(List<ProvinceDifficultyVO> rows) =>
        rows.ForEach(row => difficulties.Add(new ProvinceDifficulty(row)));
}
