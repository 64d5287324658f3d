/*
 * Looks up a difficulty by id, giving null if it is unknown.
 */
namespace Tessary.Client.Game.WorldMap.Provinces;

public interface IProvinceDifficultyModelGetter
{
    ProvinceDifficulty? GetProvinceDifficultyById(int id);
}
