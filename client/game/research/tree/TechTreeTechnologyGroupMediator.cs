/*
 * Fills one column with pooled cards and gives them back when the column is removed.
 * UpdateTechnologyGroup sizes the column, places a card for each technology and remembers it by
 * id, which AddGate uses to find the card that carries the gate. Filling does not return earlier
 * cards, so a column should be filled once and then discarded through DestroyGroup.
 */
namespace Tessary.Client.Game.Research.Tree;

/// <summary>A column of the tech tree, with a card for each technology.</summary>
public sealed class TechTreeTechnologyGroupMediator : SceneObjectWithSignalSubscriber
{
    private const string TechnologyCard = "TechtreeBox", GATE = "TechTreeNodeLock";

    private static readonly Vector2 GatePosition = new(207, 107);

    private readonly Dictionary<string, Node> technologyObjectById = [];

    [Inject] private readonly ITechTreeModelDataProvider tree = null!;
    [Inject] private readonly ITechTreeObjectPool pool = null!;

    private Node? gateLock;

    public void UpdateTechnologyGroup(ITechTreeGroup group, float x, float y)
    {
        var technologies = group.GetAllTechnologyIDs();
        var height = TechTreeHelper.GetTechnologyGroupHeight(technologies.Count);
        Node.SetSize(new Vector2(TechTreeHelper.TechnologyWidth, height));
        Node.LocalPosition = new Vector2(x, y);
        foreach (var (index, technology) in technologies.Index())
        {
            if (pool.GetObjectForType(TechnologyCard) is not { } card)
                continue;
            // Three cards give a height of 3 * 154 + 2 * 25 - 100 = 412, and Y coordinates of 152,
            // -27 and -206 from the top down.
            Place(card, Node, new Vector2(0, TechTreeHelper.GetTechnologyPositionY(index, technologies.Count, height)));
            card.Require<TechTreeTechnologyMediator>().SetTechnology(technology);
            technologyObjectById[technology.Id] = card;
        }

        // Only a technology that is alone in its column gets a gate.
        if (technologies is [var only] && tree.GetState(only) == TechState.GATE)
            AddGate(only);
    }

    /// <summary>Returns the cards and the gate to the object pool, and destroys the column.</summary>
    public void DestroyGroup()
    {
        // The cards are children of the column, so they go back to the pool before its node is
        // destroyed.
        foreach (var card in technologyObjectById.Values)
            pool.PoolObject(card, TechnologyCard);
        technologyObjectById.Clear();
        pool.PoolObject(gateLock, GATE);
        gateLock = null;
        Node.Destroy();
    }

    private static void Place(Node node, Node parent, Vector2 position)
    {
        node.SetParent(parent);
        node.LocalPosition = position;
        node.LocalScale = Vector2.One;
        node.SetActive(true);
    }

    private void AddGate(ITechTreeTechnology technology)
    {
        // The card is absent if the pool could not supply one.
        if (!technologyObjectById.TryGetValue(technology.Id, out var card) || pool.GetObjectForType(GATE) is not { } gate)
            return;
        Place(gate, card, GatePosition);
        gate.Require<TechTreeGateMediator>().SetTech(technology);
        gateLock = gate;
    }
}
