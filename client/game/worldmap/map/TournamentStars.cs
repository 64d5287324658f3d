using Tessary.Client.Engine.Animation;

namespace Tessary.Client.Game.WorldMap.Map;

/// <summary>The stars below its node, each with an animation of its own.</summary>
public sealed class TournamentStars : Component
{
    private List<BrixSimpleAnimation> Items => field ??= Node.GetAllInChildren<BrixSimpleAnimation>(true);

    public int Count => Items.Count;

    /// <summary>Shows the first ones, and hides the rest.</summary>
    public void Show(int count)
    {
        foreach (var (index, item) in Items.Index())
            item.Node.SetActive(index < count);
    }

    /// <summary>
    /// Shows and animates the star at that place. If there is none, this is reported, and the nearest star plays.
    /// </summary>
    public void Play(int index)
    {
        var place = Math.Clamp(index, 0, Count - 1);
        if (place != index)
            ErrorTracking.RecordException("InvalidStarIndex", $"Tried accessing index {index} of {Count} stars");
        Items[place].Node.SetActive(true);
        Items[place].Play();
    }
}
