/*
 * Collects the positions of updated cells and plays effects on them once the backend unblocks the
 * board. The last game action in the view model decides which effect is used. Deleted pieces take
 * a shorter path: their effect plays at the bin as soon as the signal arrives. Effect nodes come
 * from one pool per template and go back when their sequence has ended.
 */
using Tessary.Client.Game.Events.Theater.Progress;

namespace Tessary.Client.Game.Events.Merge;

/// <summary>Plays a visual effect where pieces merge, appear or are thrown away.</summary>
public sealed class MergeablesFXMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly BinView binView = null!;
    [Wired] private readonly MergeGridView gridView = null!;
    [Wired] private readonly Node effects = null!;
    [Wired] private readonly Template throwAwayEffect = null!, mergeEffect = null!, spawnEffect = null!, luckyDrawEffect = null!;

    [Inject] private readonly IMergeGameViewModelDataProvider viewModel = null!;

    private readonly Dictionary<Template, PaybackElementPool> pools = [];
    /// <summary>
    /// Gathers positions from several update signals until the next unblock; the set keeps a
    /// repeated position from playing its effect twice.
    /// </summary>
    private readonly HashSet<int> positions = [];

    [Inject]
    private void Listen(
        MergeBoardCellsUpdatedSignal updated, MergeBoardBackendUnblockSignal unblocked, MergeGameMergeableDeletedSignal deleted)
    {
        Subscribe(updated, positions.UnionWith);
        Subscribe(unblocked, OnUnblockedBackend);
        Subscribe(deleted, _ => Play(throwAwayEffect, binView.Node.WorldRect.Center));
    }

    private void OnUnblockedBackend()
    {
        var effect = viewModel.GetLastAction() switch
        {
            MergeGameAction.Generator => spawnEffect,
            MergeGameAction.LuckyDraw => luckyDrawEffect,
            MergeGameAction.Merge => mergeEffect,
            _ => null,
        };
        foreach (var position in effect is null ? [] : positions)
            Play(effect!, gridView.GetPosition(position));
        // Clears even when the action has no effect, so the cells of a move or swap don't light up
        // with the next merge.
        positions.Clear();
    }

    private void Play(Template effect, Vector2 position)
    {
        if (!pools.TryGetValue(effect, out var pool))
            pools.Add(effect, pool = new PaybackElementPool(effect, Container, effects));
        StartRoutine(PlayAndRecover(pool, position));
    }

    private static IEnumerator PlayAndRecover(PaybackElementPool pool, Vector2 position)
    {
        var node = pool.GetPooledElement();
        node.Position = position;
        var player = node.Require<SequencePlayer>();
        // A pooled node may have played before, so the sequence is stopped before it is played
        // again.
        player.Stop();
        player.Play();
        yield return new WaitForSeconds(player.Duration);
        pool.ReturnToPool(node);
    }
}
