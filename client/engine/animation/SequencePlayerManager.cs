/*
 * Starts or stops the sequence players of a named set, or stops those of all sets at once.
 */
namespace Tessary.Client.Engine.Animation;

public sealed class SequencePlayerManager : AbstractManager<SequencePlayer>
{
    /// <returns>The last player of the set, or null if there is none.</returns>
    public SequencePlayer? Play(string directorSetName, SequenceWrap wrapMode)
    {
        foreach (var player in EntriesOf(directorSetName))
        {
            player.Wrap = wrapMode;
            player.Play();
        }

        // The list pattern matches only if there is at least one player, so an empty or unknown
        // set gives null.
        return EntriesOf(directorSetName) is [.., var last] ? last : null;
    }

    public void StopDirector(string setName)
    {
        foreach (var player in EntriesOf(setName))
            player.Stop();
    }

    public void StopAllDirectors()
    {
        foreach (var player in Sets.SelectMany(set => set.Entries))
            player.Stop();
    }
}
