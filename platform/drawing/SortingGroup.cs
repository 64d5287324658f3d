namespace Tessary.Platform.Drawing;

/// <summary>Sorts the renderers on and below its node among themselves, and all of them as one among the rest.</summary>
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
