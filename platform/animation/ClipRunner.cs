/*
 * Players join through Add when they are enabled; in the Animators phase, Advance runs them and
 * then drops the inactive ones.
 */
namespace Tessary.Platform.Animation;

/// <summary>Advances all enabled clip players of a stage in each frame.</summary>
internal sealed class ClipRunner
{
    private readonly List<ClipPlayer> players = [];
    private readonly FrameTime time = Stage.Current.Time;

    public ClipRunner() => Stage.Current.On(FramePhase.Animators, Advance);

    public void Add(ClipPlayer player)
    {
        if (!player.IsListed)
            players.Add(player);
        player.IsListed = true;
    }

    private void Advance()
    {
        // Players added during the loop wait for the next frame.
        var count = players.Count;
        for (var i = 0; i < count; i++)
        {
            if (players[i].IsActiveAndEnabled)
                players[i].Advance(time.Delta);
        }

        // The filter also clears IsListed, so that a dropped player can be added again.
        players.RemoveAll(static player => !(player.IsListed = player.IsActiveAndEnabled));
    }
}
