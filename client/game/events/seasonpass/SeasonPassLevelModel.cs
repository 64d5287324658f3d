namespace Tessary.Client.Game.Events.SeasonPass;

public interface ISeasonPassLevelModelGetter
{
    /// <summary>The levels of the season with that subtype, in order; null if none are known.</summary>
    IReadOnlyList<ISeasonPassLevel>? GetLevels(string? subType);
}

public interface ISeasonPassLevelModelSetter
{
    /// <summary>Replaces the levels of all seasons.</summary>
    void SetLevels(IReadOnlyDictionary<string, IReadOnlyList<ISeasonPassLevel>> levels);
}

public sealed class SeasonPassLevelModel : InvalidatableModel, ISeasonPassLevelModelGetter, ISeasonPassLevelModelSetter
{
    private Dictionary<string, IReadOnlyList<ISeasonPassLevel>> levelsBySubType = [];

    public IReadOnlyList<ISeasonPassLevel>? GetLevels(string? subType) => levelsBySubType.GetValueOrDefault(subType ?? "");

    public void SetLevels(IReadOnlyDictionary<string, IReadOnlyList<ISeasonPassLevel>> levels) => levelsBySubType = new(levels);

    public override void Invalidate() => levelsBySubType.Clear();
}
