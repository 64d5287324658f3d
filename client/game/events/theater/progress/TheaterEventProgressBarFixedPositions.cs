namespace Tessary.Client.Game.Events.Theater.Progress;

/// <summary>
/// The positions of a progress bar's elements, such as the stars of a constellation, and the bar's background pictures.
/// </summary>
public sealed class TheaterEventProgressBarFixedPositions : IAsset<TheaterEventProgressBarFixedPositions>
{
    public string LeftSpriteBundleName { get; set; } = "";

    public string LeftSpriteName { get; set; } = "";

    public string RightSpriteBundleName { get; set; } = "";

    public string RightSpriteName { get; set; } = "";

    public BarNode[] Nodes { get; set; } = [];

    public static TheaterEventProgressBarFixedPositions? Load(AssetLibrary library, string path) =>
        library.LoadSettings<TheaterEventProgressBarFixedPositions>(path);

    public sealed class BarNode
    {
        public Vector2 AnchoredPosition { get; set; }

        /// <summary>The indices of the nodes to which lines can lead from this node.</summary>
        public int[] NeighbourIndices { get; set; } = [];
    }
}
