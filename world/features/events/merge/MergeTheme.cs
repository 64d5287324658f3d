namespace Tessary.World.Features;

/// <param name="Links">The names of the chain's pieces, simplest first. Two equal pieces merge into the next one.</param>
internal sealed record MergeChain(string Id, string Name, string Description, params string[] Links)
{
    public string Piece(int rank) => $"{Id}_{rank}";
}

/// <param name="Id">The client's templates refer to the generator by this id.</param>
/// <param name="Chain">The index of the chain whose pieces the generator makes.</param>
internal sealed record MergeGenerator(string Id, string Name, string Description, int Chain);

/// <summary>The theme of a merge event: the pieces on its board, their generators, and the customers who order them.</summary>
internal sealed record MergeTheme : Theme
{
    public const string Type = "mergeEvent", Piece = "merge_event_generator", Draws = "event_currency_2";

    public const int GeneratorPrice = 8;

    /// <summary>What customers order in all merge events, easiest first.</summary>
    public static readonly (int Payback, (int Chain, int Rank)[] Pieces)[] Orders =
    [
        (1, [(0, 2)]), (1, [(1, 2)]), (1, [(2, 2), (0, 1)]), (1, [(1, 2), (2, 2)]),
        (2, [(0, 3)]), (2, [(2, 3), (1, 1)]), (2, [(1, 3), (0, 2)]), (3, [(0, 3), (2, 3)]),
        (3, [(1, 4), (2, 1)]), (4, [(2, 4), (0, 3), (1, 2)]), (5, [(0, 5)]), (6, [(1, 5), (2, 3)]),
    ];

    private static readonly (int Percent, Reward Reward)[] Easy =
    [
        (30, Reward.Flexible("coins")), (30, Reward.Flexible("supplies")), (20, Reward.Of(Draws, 1)), (20, EventChest.OfToday),
    ];

    private static readonly (int Percent, Reward Reward)[] Fair =
    [
        (25, Reward.Flexible("goods")), (25, Reward.Of(Resources.Knowledge, 4)), (25, Reward.Of(Draws, 1)),
            (25, EventChest.OfToday),
    ];

    private static readonly (int Percent, Reward Reward)[] Grand =
    [
        (20, Reward.Kit("tome_wisdom")), (20, Reward.Of(Resources.Premium, 30)), (30, Reward.Of(Draws, 2)),
            (30, EventChest.OfToday),
    ];

    private readonly MergeChain[] chains;
    private readonly MergeGenerator[] generators;
    private readonly string[] customers;
    private readonly (string Name, string Description) supplies, draws;

    public MergeTheme(
        string id, string name, string greeting, string[] instructions, (string, string) currency, (string, string) payback,
        (string Name, string Description) draws, (string Title, string Headline, string[] Steps)[] help, MergeChain[] chains,
        MergeGenerator[] generators, string[] customers, (string Name, string Description) supplies)
        : base(id, name, greeting, instructions, "", currency, payback, currency.Item1, [], help)
    {
        HasPrizeChests = false;
        this.chains = chains;
        this.generators = generators;
        this.customers = customers;
        this.supplies = supplies;
        this.draws = draws;
    }

    public string SupplyId => $"{Id}_supplies";

    public override IEnumerable<(string Id, string Name, string Description)> MoreCurrencies =>
        [(Draws, draws.Name, draws.Description)];

    /// <summary>The client keeps only one list of chains, so every event's file lists the chains of all merge events.</summary>
    public override IEnumerable<AbstractStaticDataComponentVO> Components =>
    [
        new MergeCellOrderComponentVO { width = MergeBoard.Width, order = [.. Enumerable.Range(1, MergeBoard.Size)] },
        new MergeChainsComponentVO
        {
            chains = [.. MergeThemeTable.All.SelectMany(theme => theme.chains.Select(chain => new ChainVO
            {
                id = chain.Id, name = chain.Name, description = chain.Description, subtype = theme.Id,
                links = [.. chain.Links.Select((_, index) => chain.Piece(index + 1))],
            }))],
        },
        new MergeablesComponentVO
        {
            subtype = Id,
            mergeables =
            [
                .. from chain in chains
                   from link in chain.Links.Index()
                   select new MergeableVO { id = chain.Piece(link.Index + 1), name = link.Item },
            ],
        },
        new ChestsComponentVO
        {
            chests =
            [
                .. Orders.Select(
                    (_, kind) =>
                        Chest("event_chest", OrderId(kind), customers[kind % customers.Length], "", kind % customers.Length)),
                .. generators.Select(each => Chest("merge_event", each.Id, each.Name, each.Description, 0)),
                Chest("merge_event", SupplyId, supplies.Name, supplies.Description, customers.Length),
            ],
        },
        new ChestCostsComponentVO
        {
            chestCosts =
            [
                .. generators.Select(each => Costs(each.Id, EventChest.Currency, GeneratorPrice)), Costs(SupplyId, Draws, 1),
            ],
        },
        new ChestRewardsComponentVO
        {
            rewards = [.. Orders.Select((order, kind) => new ChestRewardVO
            {
                chestId = OrderId(kind), rewards = [Reward.Of(EventChest.Payback, order.Payback).Record<RewardVO>((People?)null)],
            })],
        },
        new ChestConditionsComponentVO
        {
            conditions =
            [
                .. from order in Orders.Index()
                   from piece in order.Item.Pieces
                   select new ChestMergeableConditionVO
                   {
                       chestId = OrderId(order.Index), type = "mergeable", value = 1 << (piece.Rank - 1),
                       mergeableId = chains[piece.Chain].Piece(piece.Rank),
                   },
            ],
        },
    ];

    public override IEnumerable<Pool> Pools =>
    [
        .. Orders.Select(
            (order, kind) => Pool.OfChest(OrderId(kind), order.Payback switch { 1 => Easy, < 4 => Fair, _ => Grand })),
        .. generators.Select(GeneratorPool),
        SupplyPool,
    ];

    private Pool SupplyPool => Pool.OfChest(
        SupplyId, [.. chains.Select(chain => (20, PieceOf(chain, 4))), (20, Reward.Kit("tome_trade")),
            (20, Reward.Of(Resources.Premium, 25))]);

    public string OrderId(int kind) => $"{Id}_order_{kind}";

    public List<string> WantedBy(int kind) => [.. Orders[kind].Pieces.Select(piece => chains[piece.Chain].Piece(piece.Rank))];

    /// <summary>The piece that two such pieces merge into; null for the last piece of a chain.</summary>
    public string? Merged(string piece) =>
        Array.Find(chains, each => piece.StartsWith(each.Id + "_", StringComparison.Ordinal)) is { } chain
        && int.Parse(piece.AsSpan(chain.Id.Length + 1)) is var rank && rank < chain.Links.Length
            ? chain.Piece(rank + 1)
            : null;

    /// <summary>The id of the generator for the chain that this piece belongs to.</summary>
    public string GeneratorOf(string piece) =>
        Array.Find(generators, each => piece.StartsWith(chains[each.Chain].Id + "_", StringComparison.Ordinal))!.Id;

    public Pool? PoolOfGenerator(string id) =>
        Array.Find(generators, each => each.Id == id) is { } found ? GeneratorPool(found) : null;

    public override void Begin(Turn turn)
    {
        var board = turn.City.MergeBoard = new MergeBoard();
        foreach (var (position, chain, rank) in new[] { (11, 0, 1), (14, 1, 1), (19, 0, 1), (21, 2, 2), (28, 1, 1), (30, 2, 1) })
            board.Pieces.Add(position, chains[chain].Piece(rank));
        board.Orders = [new(0), new(1), new(2)];
    }

    public override List<RewardVO>? Open(Turn turn, string chest) =>
        chest == SupplyId ? MergeBoardRules.OpenSupplies(turn, SupplyPool.Draw(turn.Chance)) : null;

    private static Reward PieceOf(MergeChain chain, int rank) => new(Piece, chain.Piece(rank));

    private Pool GeneratorPool(MergeGenerator generator) => Pool.OfChest(
        generator.Id, (75, PieceOf(chains[generator.Chain], 1)), (20, PieceOf(chains[generator.Chain], 2)),
        (5, PieceOf(chains[generator.Chain], 3)));

    private static ChestCostsVO Costs(string chest, string resource, int amount) =>
        new() { chestId = chest, costs = Resources.Record(resource, amount) };

    private ChestVO Chest(string type, string id, string name, string description, int size) =>
        new() { id = id, type = type, subType = Id, name = name, description = description, size = size };
}
