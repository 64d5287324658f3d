namespace Tessary.Platform.Drawing;

/// <summary>
/// Sorts all renderers on and below its node as if they were a single one, so that no other renderer is drawn between them.
/// Inside the group, the renderers are sorted among each other.
/// </summary>
public sealed class SortingGroup : SortedComponent
{
    internal DrawOrder Members { get; } = new();

    internal override void Render(Painter painter, Camera? camera) => Members.Render(painter, camera);

    protected override void OnEnable() => RefileAll();

    protected override void OnDisable() => RefileAll();

    private void RefileAll()
    {
        foreach (var member in Node.GetAllInChildren<SortedComponent>())
            member.Refile();
    }
}
