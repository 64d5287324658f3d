using Tessary.Client.Game.City.DrawOrder;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.City.Streets;
using Tessary.Client.Game.City.Views.Effects;
using Tessary.Client.Game.City.Views.Looks;

namespace Tessary.Client.Game.City.Views.Inhabitants;

/// <summary>
/// Shows the characters on the streets. When a character disappears, its view is reused for the next character of the same kind.
/// </summary>
public sealed class StreetNPCAnimator(ICityEntityTemplateResolver templateResolver, IDrawOrderHelper drawOrderHelper, Node parent)
{
    private readonly Dictionary<SpawnedStreetNPC, Figure> npcInstances = [];
    private readonly Dictionary<string, Stack<Playback>> npcPools = [];

    public static PlaybackStats.Direction DirectionOf(GridPosition step) => step switch
    {
        { X: > 0, Y: 0 } => PlaybackStats.Direction.North,
        { X: < 0, Y: 0 } => PlaybackStats.Direction.South,
        { X: 0, Y: < 0 } => PlaybackStats.Direction.West,
        _ => PlaybackStats.Direction.East,
    };

    /// <summary>Shows a new character. Returns false if there is no template for the character.</summary>
    public bool Create(SpawnedStreetNPC npc)
    {
        if (!PoolOf(npc).TryPop(out var playback))
        {
            if (templateResolver.GetTemplateForNPC(npc) is not { } template)
                return false;
            playback = template.Instantiate<Playback>(parent);
            playback.Node.Get<WalkerLook>()?.Dress(npc.TemplateName);
        }

        playback.Node.SetActive(true);
        playback.Node.Position = CityGridProjectionHelper.GetInhabitantCenterPositionForCell(npc.CurrentStreetData!.Position);
        playback.AnimateCreation();
        npcInstances[npc] = new Figure(playback) { CurrentStreetData = npc.CurrentStreetData };
        UpdateDrawOrder(npc);
        return true;
    }

    /// <summary>
    /// Lets the character walk from its previous street tile to its current tile, and then calls <paramref name="callback"/>.
    /// </summary>
    public void Move(SpawnedStreetNPC npc, float movementTime, Action<SpawnedStreetNPC> callback)
    {
        if (!npcInstances.TryGetValue(npc, out var figure) || npc is not { CurrentStreetData: { } to, PrevStreetData: { } from })
            return;
        var step = to.Position - from.Position;
        var goal = CityGridProjectionHelper.GetInhabitantCenterPositionForCell(to.Position);
        figure.Playback.NewDirection = DirectionOf(step);
        figure.Walk = new Sequence()
            .Append(figure.Playback.Node.TweenPosition(goal, movementTime).WithEase(Ease.Linear))
            .InsertCallback(movementTime / 2, () => figure.CurrentStreetData = to)
            .For(figure.Playback.Node)
            .OnComplete(() => callback(npc));
    }

    /// <summary>Draws the character behind or in front of the buildings around it. Must be called in every frame.</summary>
    public void UpdateDrawOrder(SpawnedStreetNPC npc)
    {
        var figure = npcInstances[npc];
        figure.Playback.Node.LocalDepth = figure.Playback.Node.Position.Y;
        if (!drawOrderHelper.IsDirty)
            figure.Playback.Sprite?.SortingOrder = drawOrderHelper.GetDrawOrderForNpc(figure);
    }

    public void Remove(SpawnedStreetNPC npc, bool isAnimated)
    {
        if (!npcInstances.Remove(npc, out var figure))
            return;
        figure.Walk?.Kill();
        if (isAnimated)
            figure.Playback.AnimateRemove(Release);
        else
            Release();

        void Release()
        {
            figure.Playback.Node.SetActive(false);
            PoolOf(npc).Push(figure.Playback);
        }
    }

    private Stack<Playback> PoolOf(SpawnedStreetNPC npc) =>
        npcPools.TryGetValue(npc.TemplateName, out var pool) ? pool : npcPools[npc.TemplateName] = [];

    private sealed class Figure(Playback playback) : IStreetWalker
    {
        public Playback Playback => playback;

        /// <summary>The street tile on which the character is at the moment.</summary>
        public IStreetGridData? CurrentStreetData { get; set; }

        public Tween? Walk { get; set; }
    }
}
