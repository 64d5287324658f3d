using Tessary.Api.Records;
using Tessary.Client.Game.Army;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.WorldMap.Encounters;

/// <summary>An obstacle that the player clears by winning a battle or by paying its costs.</summary>
public interface IEncounter
{
    IReadOnlyList<IReward> Rewards { get; }

    /// <summary>
    /// The goods needed to clear the encounter without a battle, and the diamonds that can replace missing goods.
    /// </summary>
    ResourceCollection Costs { get; }

    /// <summary>The cell of the encounter's province.</summary>
    OffsetCoordinate CellPosition { get; }

    IBattleEnemyWave[] Waves { get; }

    /// <summary>The first wave.</summary>
    IBattleEnemyWave Enemy { get; }

    EncounterType Type { get; }

    string Headline { get; }

    string Description { get; }

    /// <summary>The name of the encounter's type. The configurations of encounters are grouped by this name.</summary>
    string Group { get; }

    /// <summary>
    /// The resource of the province, such as "marble". The resource and <see cref="Index"/> select the encounter's configuration.
    /// </summary>
    string? Theme { get; }

    /// <summary>The encounter's number in the province.</summary>
    int Index { get; }

    bool IsSolved { get; }

    /// <summary>True while the server handles a battle or a payment for this encounter.</summary>
    bool IsWaitingForResponse { get; }

    bool IsWaveBattle { get; }
}

public interface IEncounterSetter : IEncounter
{
    void SetPremiumCost(int cost);

    void SetIsWaitingForResponse(bool isWaiting);

    void Solve();
}

public abstract class AbstractEncounter : IEncounterSetter
{
    private readonly MutableResourceCollection costs = new();

    /// <summary>Creates an encounter of a province. An encounter without costs has already been cleared.</summary>
    protected AbstractEncounter(EncounterVO vo, UnitSquadVOConverter squads, OffsetCoordinate cellPosition)
        : this(vo.number, vo.enemyWaves, squads)
    {
        CellPosition = cellPosition;
        Theme = CellTypeHelper.GetCellType(cellPosition);
        costs = ResourceCollectionBuilder.Init().WithVO(vo.costs).WithMinValue(1).BuildMutable();
        IsSolved = costs.IsEmpty();
    }

    protected AbstractEncounter(int index, List<BattleEnemyWaveVO>? waves, UnitSquadVOConverter squads)
    {
        Index = index;
        Waves =
        [
            .. (waves ?? []).Select(wave =>
                new BattleEnemyWave(squads.GetSquadsFromUnitSquadVOs(wave.army), wave.squadSize, wave.waveIndex)),
        ];
    }

    /// <summary>Null if the game's static data does not contain this encounter.</summary>
    public EncounterConfig? Config { get; set; }

    public IReadOnlyList<IReward> Rewards { get; set; } = [];

    public ResourceCollection Costs => costs;

    public OffsetCoordinate CellPosition { get; }

    public IBattleEnemyWave[] Waves { get; }

    public IBattleEnemyWave Enemy => Waves.Length > 0 ? Waves[0] : new BattleEnemyWave([], 0, 0);

    public abstract EncounterType Type { get; }

    public abstract string Headline { get; }

    public abstract string Description { get; }

    public string Group => Type.Name;

    public string? Theme { get; }

    public int Index { get; }

    public bool IsSolved { get; private set; }

    public bool IsWaitingForResponse { get; private set; }

    public bool IsWaveBattle => Waves.Length > 1;

    public void SetPremiumCost(int cost) => costs.SetValueFor(ResourceType.PREMIUM, cost);

    public void SetIsWaitingForResponse(bool isWaiting) => IsWaitingForResponse = isWaiting;

    public void Solve() => IsSolved = true;

    public override string ToString() => Config is null
        ? $"Encounter Number: {Index}. Config was null!"
        : $"Encounter({Config.X},{Config.Y}) Number {Index}";
}
