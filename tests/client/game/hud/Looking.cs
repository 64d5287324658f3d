namespace Tessary.Client.Tests.Game;

internal static class Looking
{
    /// <summary>All that can be read at and below the node, with " | " between the labels.</summary>
    public static string Read(this Node node) =>
        string.Join(" | ", node.GetAllInChildren<Text>().Select(label => label.Text).Where(text => text != ""));

    /// <summary>With TESSARY_PICTURES set to a folder, leaves a picture without resizing, which would close tooltips.</summary>
    public static void Snap(this TestClient client, string name)
    {
        if (Environment.GetEnvironmentVariable("TESSARY_PICTURES") is { } folder)
            client.Host.SavePicture(Path.Combine(Directory.CreateDirectory(folder).FullName, $"{name}.png"));
    }

    public static Node Named(this Node node, string name) => node.SelfAndDescendants().First(below => below.Name == name);
}
