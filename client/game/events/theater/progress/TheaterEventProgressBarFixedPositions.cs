namespace Tessary.Client.Game.Events.Theater.Progress;

/// <summary>
/// A layout for the elements of a progress bar, such as the stars of a constellation, with its background pictures. Each layout
/// is a file in <c>settings/</c>.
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

        /// <summary>The indices of the neighbouring elements, to which lines can be drawn.</summary>
        public int[] NeighbourIndices { get; set; } = [];
    }
}
