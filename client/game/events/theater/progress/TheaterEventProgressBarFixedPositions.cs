namespace Tessary.Client.Game.Events.Theater.Progress;

/// <summary>A picture that the elements of a bar make up, in <c>settings/</c>.</summary>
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

        /// <summary>The elements that a line may join to this one.</summary>
        public int[] NeighbourIndices { get; set; } = [];
    }
}
