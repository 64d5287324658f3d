/*
 * Places a bubble beside the progress bar for each group of fellowship members with equal points,
 * leaving out the player. On every ranking update, all bubbles go back to the pool and are handed
 * out again for the new groups. Members without a ranking entry are gathered into one bubble at
 * zero points. The layout helper turns points into a height between the crystal markers.
 */
using Tessary.Client.Core.Frame.Pools;
using Tessary.Client.Core.Libraries.Pools;
using Tessary.Client.Game.Fellowships;
using Tessary.Client.Game.Social.Players;
using Tessary.Client.Game.Social.Rankings;

namespace Tessary.Client.Game.Spire.Progress;

public static class SpireLayoutHelper
{
    /// <summary>Returns how far up the progress bar a player has come.</summary>
    /// <param name="subMarkerIndex">The number of encounters that the player has won.</param>
    public static float GetSubMarkerPosition(IReadOnlyList<Node> crystalMarkers, int subMarkerIndex)
    {
        // If a crystal took 4 encounters, 10 points would give marker 2 and 2 steps, which is
        // halfway between markers 2 and 3.
        var (marker, steps) = Math.DivRem(subMarkerIndex, SpireConstants.ENCOUNTERS_PER_CRYSTAL);
        var height = crystalMarkers[marker].Position.Y;
        // On an exact multiple the next marker is not read, so a player at the topmost marker
        // needs none above it.
        return steps == 0
            ? height
            : height + (float)steps / SpireConstants.ENCOUNTERS_PER_CRYSTAL * (crystalMarkers[marker + 1].Position.Y - height);
    }
}

/// <summary>Shows beside the progress bar how far the other members of the fellowship are.</summary>
public sealed class SpireRankingMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly Template bubbleTemplate = null!;
    [Wired] private readonly Node[] markerPositions = [];

    [Inject] private readonly ISpireRankingDataProvider ranking = null!;
    [Inject] private readonly IOwnGuildDataProvider ownGuild = null!;
    [Inject] private readonly IOwnPlayerModelDataProvider ownPlayer = null!;

    private readonly SceneNodePool pool = new(ObjectPoolType.AutoExpand);
    /// <summary>
    /// The bubbles currently taken from the pool. They must be returned before new ones are
    /// requested, or the pool would grow with each update.
    /// </summary>
    private readonly HashSet<Node> shown = [];

    protected override void OnWake() =>
        pool.FactoryMethod = () => Container.Instantiate<SpireRankingBubbleMediator>(bubbleTemplate, Node).Node;

    protected override void OnStart() => UpdateBubbles();

    [Inject]
    private void Initialize(SpireRankingUpdatedSignal rankingUpdated) => Subscribe(rankingUpdated, UpdateBubbles);

    private void UpdateBubbles()
    {
        foreach (var bubble in shown)
            pool.AddObject(bubble);
        shown.Clear();
        if (ownGuild.IsInGuild)
        {
            var remaining = ownGuild.GetGuildMembers().Where(member => member.Id != ownPlayer.Id).ToList();
            foreach (var (points, rankings) in ranking.GroupedRanking)
            {
                // A ranked player who is not found among the members stays in the list as null, so
                // they still count and appear with an unknown portrait.
                var players = rankings.Where(each => each.PlayerId != ownPlayer.Id)
                    .Select(each => ownGuild.GetGuildMember(each.PlayerId)).ToList();
                // Whoever is left after all groups has no ranking entry and is shown at zero.
                remaining.RemoveAll(member => players.Exists(player => player?.Id == member.Id));
                ShowBubble(players, points);
            }

            ShowBubble(remaining, 0);
        }

        foreach (var idle in pool.AllObjects)
            idle.SetActive(false);
    }

    private void ShowBubble(IReadOnlyList<IGuildMember?> players, int points)
    {
        // The count is checked first so that an empty group, such as one with only the player in
        // it, takes no bubble from the pool.
        if (players.Count == 0 || pool.GetObject() is not { } bubble)
            return;
        // Only the height changes; the horizontal position stays as it was.
        bubble.Position = bubble.Position with { Y = SpireLayoutHelper.GetSubMarkerPosition(markerPositions, points) };
        bubble.Require<SpireRankingBubbleMediator>().Setup(players, points);
        bubble.SetActive(true);
        shown.Add(bubble);
    }
}
