namespace Tessary.Client.Game.WorldMap.Provinces;

public interface IProvinceDifficultyModelSetter
{
    /// <summary>Takes the place of an earlier one with its id.</summary>
    void Add(ProvinceDifficulty provinceDifficulty);
}
