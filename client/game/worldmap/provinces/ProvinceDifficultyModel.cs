/*
 * Stores the province difficulties by id, with one interface for filling the store and another for
 * reading it. ProvinceDifficultyStaticDataController fills it, and the overview rows read from it.
 */
namespace Tessary.Client.Game.WorldMap.Provinces;

public interface IProvinceDifficultyModelGetter
{
    ProvinceDifficulty? GetProvinceDifficultyById(int id);
}

public interface IProvinceDifficultyModelSetter
{
    /// <summary>Adds a difficulty, or replaces the difficulty that has the same id.</summary>
    void Add(ProvinceDifficulty provinceDifficulty);
}

public sealed class ProvinceDifficultyModel
    : InvalidatableModel, IProvinceDifficultyModelSetter, IProvinceDifficultyModelGetter
{
    private readonly Dictionary<int, ProvinceDifficulty> provinceDifficulties = [];

    public void Add(ProvinceDifficulty provinceDifficulty) => provinceDifficulties[provinceDifficulty.Id] = provinceDifficulty;

    public ProvinceDifficulty? GetProvinceDifficultyById(int id) => provinceDifficulties.GetValueOrDefault(id);

    /// <summary>
    /// After this, each lookup gives null until the difficulties are added again.
    /// </summary>
    public override void Invalidate() => provinceDifficulties.Clear();
}
