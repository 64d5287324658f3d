namespace Tessary.Client.Tests.Game.Hud;

internal static class Labels
{
    /// <summary>All that can be read at and below the node, with " | " between the labels.</summary>
    public static string Read(this Node node) =>
        string.Join(" | ", node.GetAllInChildren<Text>().Select(label => label.Text).Where(text => text != ""));

    public static Node Named(this Node node, string name) => node.SelfAndDescendants().First(below => below.Name == name);
}
