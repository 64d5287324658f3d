using Tessary.Client.Engine.Animation;

namespace Tessary.Client.Game.WorldMap.Map;

/// <summary>Shows the level of a tournament province as a row of stars. Each star has its own animation.</summary>
public sealed class TournamentStars : Component
{
    private List<BrixSimpleAnimation> Items => field ??= Node.GetAllInChildren<BrixSimpleAnimation>(true);

    public int Count => Items.Count;

    /// <summary>Shows this many stars, and hides the rest.</summary>
    public void Show(int count)
    {
        foreach (var (index, item) in Items.Index())
            item.Node.SetActive(index < count);
    }

    /// <summary>Shows and animates one star. An index without a star is reported, and the nearest star is used.</summary>
    public void Play(int index)
    {
        var place = Math.Clamp(index, 0, Count - 1);
        if (place != index)
            ErrorTracking.RecordException("InvalidStarIndex", $"Tried accessing index {index} of {Count} stars");
        Items[place].Node.SetActive(true);
        Items[place].Play();
    }
}
