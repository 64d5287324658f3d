namespace Tessary.Client.Game.Spire.Progress;

public static class SpireLayoutHelper
{
    /// <summary>The height of a progress in encounters, between the markers of the crystals around it.</summary>
    public static float GetSubMarkerPosition(IReadOnlyList<Node> crystalMarkers, int subMarkerIndex)
    {
        var (marker, steps) = Math.DivRem(subMarkerIndex, SpireConstants.ENCOUNTERS_PER_CRYSTAL);
        var height = crystalMarkers[marker].Position.Y;
        return steps == 0
            ? height
            : height + (float)steps / SpireConstants.ENCOUNTERS_PER_CRYSTAL * (crystalMarkers[marker + 1].Position.Y - height);
    }
}
